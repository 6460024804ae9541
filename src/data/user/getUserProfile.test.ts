/*
 * Runs account loading and account edits against the app's store and a database, with the server
 * client replaced by a double. A typical test signs up an account, loads it with getUserProfile,
 * then changes the server, the store or the session and checks which values survive. The hooks
 * empty the database and start the double before each test, but they leave the store alone, so its
 * user and profile list carry over from one test to the next.
 */
import { trialUserId } from '@/core/constants/guest'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { updateUnreadCountGlobal } from '@/core/store/slices/accountProfile'
import { signOut, updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { flushCallbacks } from '@/test/flushCallbacks'
import { startServer } from '@/test/serverDouble'
import { UPDATE_USER_INFO } from './documents'
import { getUserProfile } from './getUserProfile'
import { updateCurrentUser } from './updateCurrentUser'

jest.mock('@/core/navigation/navigationRef')
// The tests import startServer from this same module instance, so the client used by the loading
// code talks to the server that the tests start.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

let realm: Database
beforeAll(async () => {
  realm = await Database.open(realmConfig, openStorage)
})
beforeEach(async () => {
  startServer()
  await realm.write(() => realm.deleteAll())
})
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

/**
 * Signs up on the Meteor connection and gives the request client the same token, so that both act
 * for one account. It dispatches nothing itself; getUserProfile is what puts the user into the
 * store.
 */
async function signUp(name: string) {
  const email = `${name}@example.vn`
  const login = await meteorCore.signUpWithEmail({ email, password: 'Secret-1', profile: { name } })
  client.setHeader('authorization', login.token)
  return login.id
}

const getOwnerIds = () =>
  realm.all(AccountProfilesCollection).map(({ members }) => members[0]?.userId)

test('neither shows nor deletes the local profile of another account', async () => {
  const an = await signUp('an')
  await getUserProfile()
  await createAccountProfileRealm(realm, { userId: an, nickname: 'An' })
  // A count other than zero, so that the 0 expected below proves that loading the second account
  // cleared it.
  store.dispatch(updateUnreadCountGlobal(3))

  const binh = await signUp('binh')
  const { userProfile } = await getUserProfile()
  expect(userProfile).toMatchObject({ _id: binh, profile: { name: 'binh' }, accountProfiles: [] })
  // The list in the store is empty by now, but the record in the database must still belong to the
  // first account.
  expect(getOwnerIds()).toEqual([an])
  expect(store.getState()).toMatchObject({
    user: { userInfo: { _id: binh }, currentUserId: binh },
    accountProfile: { accountProfiles: [], selectedAccountProfileId: -1, globalUnreadCount: 0 },
  })
})

test('keeps the guest’s records when accounts are loaded', async () => {
  await realm.write(() => {
    const profile = { name: 'Trial User', profile_pic: '' }
    realm.create(UserCollection, UserCollection.generate({ _id: trialUserId, profile }))
  })
  await createAccountProfileRealm(realm, { userId: trialUserId, nickname: 'Trial User' })
  const shown = store.getState().accountProfile.accountProfiles

  await signUp('an')
  // Passing a language marks the guest's records as about to move, so the list is not cleared. The
  // new account has no language yet, so it also takes over "vi".
  const { userProfile } = await getUserProfile({ language: 'vi' })
  expect(userProfile?.language).toBe('vi')
  expect(store.getState().accountProfile.accountProfiles).toEqual(shown)
  await signUp('binh')
  // Without a language the list may be cleared, yet the guest's record has to stay in the
  // database.
  await getUserProfile()
  expect(getOwnerIds()).toEqual([trialUserId])
})

test('does not sign the user in again after signing out while the account was loading', async () => {
  await signUp('an')
  store.dispatch(signOut())
  await signUp('binh')
  const loading = getUserProfile()
  // getUserProfile runs synchronously up to its first await, so it has already noted the session
  // token when this sign-out happens. It compares the token again once the account has arrived.
  store.dispatch(signOut())
  expect(await loading).toEqual({ userProfile: null })
  expect(store.getState().user.userInfo).toBeNull()
})

test('keeps a change that is made while the account is loading, beside those of another device', async () => {
  const userId = await signUp('an')
  await getUserProfile()
  // Goes straight to the server and bypasses the store, as an edit from another device would.
  await client.request(UPDATE_USER_INFO, { userId, language: 'vi', profile: { name: 'Ann' } })
  const loading = getUserProfile()
  const { userInfo } = store.getState().user
  // Only the name differs from the user noted when loading began. So the local "An Nguyen" wins
  // over the loaded "Ann", while the untouched language comes from the server as "vi".
  store.dispatch(updateUserInfo({ ...userInfo, _id: userId, profile: { name: 'An Nguyen' } }))
  await loading
  expect(store.getState().user.userInfo).toMatchObject({
    language: 'vi',
    profile: { name: 'An Nguyen' },
  })
})

test('sends a change that was made without a connection at the next sign-in', async () => {
  await signUp('an')
  await getUserProfile()
  // Only the next request fails; later ones reach the double again. The edit must then wait in the
  // outbox, and updateCurrentUser must not reject.
  jest.spyOn(client, 'request').mockRejectedValueOnce(new RequestTimeoutError())
  await updateCurrentUser(realm, { language: 'vi' })
  store.dispatch(signOut())

  await signUp('binh')
  // The waiting edit belongs to the first account and must not be sent for this one.
  expect((await getUserProfile()).userProfile?.language).toBeNull()
  const { token } = await meteorCore.loginWithPassword('an@example.vn', 'Secret-1')
  client.setHeader('authorization', token)
  // Pending edits are sent before the account is requested, so the answer already contains "vi".
  expect((await getUserProfile()).userProfile?.language).toBe('vi')
  const { user, outbox } = store.getState()
  expect(user.userInfo?.language).toBe('vi')
  expect(outbox.edits).toEqual([])
})

test('keeps changes from another device when the user selects a profile', async () => {
  const userId = await signUp('an')
  await getUserProfile()
  const profile = { name: 'An Nguyen' }
  await client.request(UPDATE_USER_INFO, { userId, language: 'vi', profile })
  // The store still holds the old name here. Sending its whole profile along with the selected one
  // would undo the name set above.
  await updateCurrentUser(realm, { latestActiveAccountProfileId: 'home' })

  const { userProfile } = await getUserProfile()
  expect(userProfile).toMatchObject({
    language: 'vi',
    profile: { name: 'An Nguyen', latestActiveAccountProfileId: 'home' },
  })
})

test('keeps the later of two changes, even if the first request is delayed', async () => {
  await signUp('an')
  await getUserProfile()
  // Bound before the spy is installed, because calling client.request inside the mock would use
  // the spy instead of the real method.
  const send = client.request.bind(client) as (...request: unknown[]) => Promise<never>
  const connection = Promise.withResolvers<void>()
  // Holds back just the first request until the connection resolves; any later request passes
  // straight through.
  jest
    .spyOn(client, 'request')
    .mockImplementationOnce((...request) => connection.promise.then(() => send(...request)))
  const changes = [
    updateCurrentUser(realm, { language: 'vi' }),
    updateCurrentUser(realm, { language: 'en' }),
  ]
  // Give the second request time to overtake the first.
  await flushCallbacks()
  connection.resolve()
  await Promise.all(changes)

  const { userProfile } = await getUserProfile()
  expect(userProfile?.language).toBe('en')
})

test('does not use an uploaded picture for another user who has signed in since', async () => {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  const upload = Promise.withResolvers<unknown>()
  // Keeps the upload pending, so that the user can be switched before the picture's address
  // arrives.
  jest.spyOn(meteorCore, 'call').mockReturnValueOnce(upload.promise)
  const change = updateCurrentUser(realm, { imgBase64: 'AAAA' })
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  upload.resolve({ url: 'https://money.test/an.jpg' })
  await expect(change).rejects.toThrow('The session is over')
  // toEqual also fails on an extra profile field, so a picture that leaked into the second user
  // would show up.
  expect(store.getState().user.userInfo).toEqual({ _id: 'binh' })
})
