/*
 * Checks when handleErrorInvalidUser ends the session and deletes the records on the device.
 * startSession fills the database and signs a user in, the handler then gets an error with a given
 * message, and the tests look at both the store and the database.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { trialUserId } from '@/core/constants/guest'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { useCommonFunction } from './useCommonFunction'

/** The user is signed in on a device with the records of somebody, mostly the same. */
async function startSession(userId: string, owner = userId) {
  const { result } = await renderHook(() => ({ ...useCommonFunction(), realm: useRealm() }), {
    wrapper: Providers,
  })
  // The providers may not render the hook at once, and until they do there is no result to read
  // the database from.
  await waitFor(() => expect(result.current).toBeTruthy())
  const { realm } = result.current
  const user = { _id: owner, profile: { name: 'An', profile_pic: '' } }
  await realm.write(() => {
    // Clears what an earlier test left, so that the counts below depend on this one record.
    realm.deleteAll()
    realm.create(UserCollection, UserCollection.generate(user))
  })
  store.dispatch(updateUserInfo({ _id: userId }))
  return result.current
}

// The columns are the title, the signed-in user, the server's message, and whether session and
// records remain.
test.each([
  ['an account that is gone takes its session and its records along', 'an', 'Invalid user', false],
  ['any other refusal does not', 'an', 'Not allowed', true],
  ['a guest is never signed out by the server', trialUserId, 'Invalid user', true],
])('%s', async (_, userId, message, isKept) => {
  const { realm, handleErrorInvalidUser } = await startSession(userId)
  await act(async () => handleErrorInvalidUser(new Error(message)))
  expect(getUserInfo(store.getState()) !== null).toBe(isKept)
  expect(realm.all(UserCollection).length > 0).toBe(isKept)
})

test('an account that is gone before it has come in leaves the guest’s records alone', async () => {
  // The session already belongs to the account while the only record is still the guest's.
  const { realm, handleErrorInvalidUser } = await startSession('an', trialUserId)
  await act(async () => handleErrorInvalidUser(new Error('Invalid user')))
  expect(getUserInfo(store.getState())).toBeNull()
  expect(realm.all(UserCollection)).toHaveLength(1)
})
