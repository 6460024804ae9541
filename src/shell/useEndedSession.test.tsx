/*
 * Signs a user in against a mocked fetch, has one request refused, and checks the session, the
 * notices and the records left in the realm. refuse has to run before meetRefusal, which sends the
 * request; after 'Invalid user' the hook may send a second one to ask whether the account is gone.
 * Store and client outlive a single test, so meetRefusal sets user, token and header anew.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { wipeAccount } from '@/data/user/wipeAccount'
import { Providers } from '@/test/Providers'
import { localTransaction } from '@/test/samples'
import { settle } from '@/test/settle'
import { useEndedSession } from './useEndedSession'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/connectionSettings', () => ({
  getUrlByVersion: () => ({ urlRequest: 'https://money.test/graphql' }),
}))

/** The server refuses the first request like this, and the next one the same way unless it thinks again. */
function refuse(message: string, next = message) {
  const answer = (words: string) => async () =>
    Response.json(words ? { errors: [{ message: words }] } : { data: { getFullUser: null } })
  // The queued answer serves the first fetch and the standing one serves the rest. An empty next
  // does not trigger the default, so 'Invalid user' with '' refuses once and then succeeds.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(answer(next))
    .mockImplementationOnce(answer(message))
}

/** Somebody is refused while working on a device that holds the records of an owner, mostly the same. */
async function meetRefusal(userId: string, owner: string) {
  // Mounting comes before the request, because the hook's effect sets client.onSessionEnd.
  const { result } = await renderHook(
    () => {
      useEndedSession()
      return useRealm()
    },
    { wrapper: Providers },
  )
  const realm = result.current
  const show = jest.spyOn(ModalProviderService, 'show').mockReset()
  await realm.write(() => {
    realm.deleteAll()
    realm.create(TransactionsCollection, localTransaction(owner, 'home'))
  })
  // The user id doubles as the token, so trialUserId gives a guest session, which the hook leaves
  // alone.
  store.dispatch(updateUserInfo({ _id: userId }))
  store.dispatch(setAccessToken(userId))
  client.setHeader('authorization', userId)

  await act(() => client.request(GET_FULL_USER_PROFILE, { userId }).catch(() => undefined))
  // The hook does not await endSession, so sign-out, notice and deletion may still be running when
  // the request returns.
  await settle()
  return {
    isSignedIn: store.getState().user.accessToken === userId,
    told: show.mock.calls.map(([options]) => options?.title),
    realm,
  }
}

const AGAIN = 'Please sign in again'
const WIPED = 'Your account was wiped'

test.each([
  ['an account whose password is a new one keeps its records', 'an', ['Not authorized'], AGAIN, 1],
  ['an account that is gone takes its records along', 'an', ['Invalid user'], WIPED, 0],
  ['one mistaken answer deletes no records', 'an', ['Invalid user', ''], AGAIN, 1],
  ['nor does one that nothing confirms', 'an', ['Invalid user', 'Internal error'], AGAIN, 1],
  ['an account that may not see something goes on', 'an', ['Not allowed'], undefined, 1],
  ['a guest goes on, whom the server never knew', trialUserId, ['Not authorized'], undefined, 1],
  ['a guest is not gone either', trialUserId, ['Invalid user'], undefined, 1],
] as const)('%s', async (_, userId, [refusal, next], notice, records) => {
  refuse(refusal, next)
  const { isSignedIn, told, realm } = await meetRefusal(userId, userId)
  // Comparing the whole list also catches a second notice, should both refusals end the session.
  expect(told).toEqual(notice ? [notice] : [])
  expect(isSignedIn).toBe(!notice)
  expect(realm.all(TransactionsCollection)).toHaveLength(records)
})

test('an account that is gone before it has come in leaves the guest’s records alone', async () => {
  refuse('Invalid user')
  // The hook deletes by the id 'an', while the one record belongs to trialUserId.
  const { isSignedIn, realm } = await meetRefusal('an', trialUserId)
  expect(isSignedIn).toBe(false)
  expect(realm.all(TransactionsCollection)).toHaveLength(1)
})

test('who wipes the account is not told of it, however the session ends', async () => {
  refuse('Invalid user')
  // The wipe and the later refusal need the same token, since the hook passes the refused one to
  // isWipedHere.
  store.dispatch(setAccessToken('an'))
  jest.spyOn(meteorCore, 'call').mockResolvedValue(true)
  await wipeAccount()
  const { isSignedIn, told, realm } = await meetRefusal('an', 'an')
  expect({ isSignedIn, told }).toEqual({ isSignedIn: false, told: [] })
  // The record was created after wipeAccount, so it is the hook that has removed it.
  expect(realm.all(TransactionsCollection)).toEqual([])
})
