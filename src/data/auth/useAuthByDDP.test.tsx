/*
 * Runs the functions of useAuthByDDP against a server double, with the real store and a database,
 * and checks who is signed in, which profiles the app lists and who owns the one recorded
 * transaction. Before each test, the hooks are rendered in a fresh component, and the database and
 * the store are emptied. The helpers then build up a situation: a guest with a record, or a
 * verified account that is signed out. Many tests depend on the order of these steps, because a
 * sign-up as a guest and a sign-up after signing out take different paths.
 */
import { act, renderHook } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants/guest'
import { SAVED_LANGUAGE } from '@/core/constants/languages'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import type { StoredRecord } from '@/core/database/logStorage'
import { useRealm } from '@/core/database/RealmProvider'
import type { Collection } from '@/core/database/schema'
import { navigate, navigationRef } from '@/core/navigation/navigationRef'
import { getItem } from '@/core/platform/keyValueStore'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { useSignOut } from '@/core/session/useSignOut'
import { restoreSlices } from '@/core/store/rootReducer'
import { setDeviceToken } from '@/core/store/slices/app'
import { sendMessageFreeProfile } from '@/core/store/slices/caching'
import { stopLoadingRoot } from '@/core/store/slices/loading'
import { signOut } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { NOTIFICATION_SETTINGS } from '@/data/notification/documents'
import { updateCurrentUser } from '@/data/user/updateCurrentUser'
import { Providers } from '@/test/Providers'
import { createSampleLocalTransaction, createSampleMessage } from '@/test/samples'
import { deviceTokens, getMailedToken, startServer } from '@/test/serverDouble'
import { resumeGuestSession } from './signInAsGuest'
import { useAuthByDDP } from './useAuthByDDP'

// Jest moves these calls above the imports, so the modules under test already receive the
// replacements when they load.
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
// The app's client and the helpers imported from serverDouble come from the same module instance.
// This is why getMailedToken and deviceTokens see what the app has sent.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * The state of the store before any test has run. The store is shared by all tests in this module,
 * so beforeEach goes back to this state.
 */
const newDevice = store.getState()
const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

let auth: ReturnType<typeof useAuthByDDP>
let realm: Database
let signOutActions: ReturnType<typeof useSignOut>

/**
 * Copies the results of the hooks to the variables above at each render, so that tests call the
 * functions of the latest render.
 */
const useDevice = () => {
  auth = useAuthByDDP()
  realm = useRealm()
  signOutActions = useSignOut()
}

// The hooks must be rendered first, because realm has no value before that. Only then can the
// database be emptied.
beforeEach(async () => {
  startServer()
  await renderHook(useDevice, { wrapper: Providers })
  await act(async () => {
    await realm.write(() => realm.deleteAll())
    store.dispatch(restoreSlices(newDevice))
  })
})

/**
 * Wraps an operation in act, so that the updates it causes are applied before the next
 * expectation. The result is dropped. A test that needs the answer must store it in a variable
 * from within the operation.
 */
const run = (operation: () => Promise<unknown>) => act(async () => void (await operation()))
const signOutUser = () => run(async () => store.dispatch(signOut()))

/** Signs in as a guest and records a transaction. Returns the id of the guest's profile. */
async function recordAsGuest() {
  // Signing in creates the profile. The transaction needs its id, so this must come first.
  await run(auth.loginWithoutAccount)
  const accountProfileId = findLocalProfiles(realm, trialUserId)[0]?._id ?? ''
  await run(() =>
    realm.write(() =>
      realm.create(
        TransactionsCollection,
        createSampleLocalTransaction(trialUserId, accountProfileId),
      ),
    ),
  )
  return accountProfileId
}

/** Returns the owner of the only transaction on the device. Returns undefined if the transaction was lost. */
const getTransactionOwner = () => realm.all(TransactionsCollection)[0]?.userId

/**
 * Reads the store and not the database. A profile that exists on the device but is not listed for
 * the current user does not appear here.
 */
function getSession() {
  const { user, accountProfile, loading } = store.getState()
  return {
    userId: user.userInfo?._id,
    profiles: accountProfile.accountProfiles.map(({ _id }) => _id),
    isLoading: loading.isLoadingRoot,
  }
}

/**
 * Signs up, verifies the address with the token from the resent mail, and signs out again. A guest
 * must have signed out before, or signUpWithEmailPassword would not start a session.
 */
async function createVerifiedAccount() {
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.resendVerificationEmail(anna.email))
  await run(() => auth.verifyEmail(getMailedToken()))
  await signOutUser()
}

// Signing up alone must not move anything. The sign-in with the unverified address only opens the
// verification screen, and the guest then finds the same profile id and still owns the
// transaction.
test('shows the guest’s records again if the guest signs up but never verifies the address', async () => {
  const guestProfile = await recordAsGuest()
  await signOutUser()
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.loginWithEmailPassword(anna))
  expect(navigate).toHaveBeenCalledWith('EMAIL_VERIFY', { email: anna.email })
  expect(getSession()).toMatchObject({ profiles: [], isLoading: false })

  await run(auth.loginWithoutAccount)
  expect(getSession()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })
  expect(getTransactionOwner()).toBe(trialUserId)
})

// Default names follow the language, but only until the guest enters a name. After the change to
// “An”, switching back to English leaves both names as they are, so the profile keeps its
// Vietnamese name.
test('translates the default names of a guest and the guest’s profile', async () => {
  await run(auth.loginWithoutAccount)
  const getNames = () => {
    const { user, accountProfile } = store.getState()
    return [user.userInfo?.profile?.name, accountProfile.accountProfiles[0]?.name]
  }
  expect(getNames()).toEqual(['Trial User', 'Personal Profile'])
  await run(() => updateCurrentUser(realm, { language: 'vi' }))
  expect(getNames()).toEqual(['Người dùng trải nghiệm', 'Hồ sơ cá nhân'])

  await run(() => updateCurrentUser(realm, { name: 'An' }))
  await run(() => updateCurrentUser(realm, { language: 'en' }))
  expect(getNames()).toEqual(['An', 'Hồ sơ cá nhân'])
})

/**
 * One element type for both collections, so that a single test body can take either of them.
 */
const userCollections: Collection<StoredRecord, never>[] = [
  UserCollection,
  AccountProfilesCollection,
]

test.each(userCollections)(
  'keeps all other records when a record of the guest is damaged: $schema.name',
  async (collection) => {
    const guestProfile = await recordAsGuest()
    // Deletes the first record of the collection. This is the guest's record only as long as no
    // account has been stored on the device, so both calls come before createVerifiedAccount.
    const damage = () =>
      realm.write(() => realm.delete(collection, realm.all(collection)[0]?._id ?? ''))
    await run(damage)
    await signOutUser()
    await run(auth.loginWithoutAccount)
    // If the profile was deleted, the new one must have the same id, because the transaction was
    // created with that id.
    expect(getSession()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })

    // The same damage again, this time followed by a move to an account instead of a return as a
    // guest.
    await run(damage)
    await signOutUser()
    await createVerifiedAccount()
    await run(() => auth.loginWithEmailPassword(anna))
    expect(getTransactionOwner()).toBe(getSession().userId)
  },
)

test('moves the guest’s records to the account at the first verified sign-in, and keeps them there', async () => {
  const guestProfile = await recordAsGuest()
  await signOutUser()
  await createVerifiedAccount()

  // The first round moves the records. The second must find exactly the same single profile, so a
  // repeated sign-in neither adds a profile nor loses the transaction.
  for (const _signIn of ['first', 'next']) {
    await run(() => auth.loginWithEmailPassword(anna))
    const { userId, profiles } = getSession()
    expect(profiles).toEqual([guestProfile])
    expect(getTransactionOwner()).toBe(userId)
    await signOutUser()
  }
})

// The first round expects no message, as the new account simply takes over the guest's profile. In
// the second round the account already has that profile, so the message must name the one that was
// added. The order matters: getToastText searches all calls so far and would still find an earlier
// message.
test('names the profile with the guest’s records if the account opens with another profile', async () => {
  await createVerifiedAccount()
  const getToastText = () =>
    jest
      .mocked(showToast)
      .mock.calls.find(([{ text1 }]) => text1.startsWith('What you recorded'))?.[0].text1
  for (const text of [undefined, expect.stringContaining('“Trial User”')]) {
    await recordAsGuest()
    await signOutUser()
    await run(() => auth.loginWithEmailPassword(anna))
    expect(getToastText()).toEqual(text)
    await signOutUser()
  }
})

test('moves the guest’s records only to the account that the guest has signed up for', async () => {
  const binh = { ...anna, email: 'binh@example.vn' }
  await createVerifiedAccount()
  await run(() => auth.loginWithEmailPassword(anna))
  // The account now has a language and a verified address, which are the two things that
  // switchGuestToAccount asks of an account. The records must stay with the guest all the same,
  // because the guest signs up for the other address below.
  await run(() => updateCurrentUser(realm, { language: 'en' }))
  await signOutUser()
  await recordAsGuest()
  await signOutUser()
  await run(() => auth.signUpWithEmailPassword(binh))
  await signOutUser()
  await run(() => auth.loginWithEmailPassword(anna))
  expect(getTransactionOwner()).toBe(trialUserId)
  await signOutUser()

  // Once the address that the guest signed up with is verified, signing in with it moves the
  // records, even though another account was signed in between.
  await run(() => auth.resendVerificationEmail(binh.email))
  await run(() => auth.verifyEmail(getMailedToken()))
  await run(() => auth.loginWithEmailPassword(binh))
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: binh.email }])
  expect(getTransactionOwner()).toBe(getSession().userId)
})

test('uses the guest’s reminder for the new account', async () => {
  const _id = await recordAsGuest()
  // The settings are stored under the id of the guest's profile, not under the id of the user.
  const addTransactionRemind = { hour: 5, minute: 30, days: ['Fri' as const], isReminded: true }
  const notices = { tutorialRemind: true, updateRemind: true }
  const settings = NotificationCollection.generate({ _id, addTransactionRemind, ...notices })
  await run(() => realm.write(() => realm.create(NotificationCollection, settings)))
  await signOutUser()
  await createVerifiedAccount()
  await run(() => auth.loginWithEmailPassword(anna))

  // Asks the server and not the database, which proves that the settings were sent.
  const { notificationSettings } = await client.request(NOTIFICATION_SETTINGS)
  expect(notificationSettings).toMatchObject({ addTransactionRemind, ...notices })
})

// The user is not a guest at the second sign-up, so its session replaces that of the first account
// at once.
test('signs in to the second account when a user signs up again with a corrected address', async () => {
  await run(() => auth.signUpWithEmailPassword({ ...anna, email: 'ana@example.vn' }))
  await run(() => auth.signUpWithEmailPassword(anna))
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: anna.email }])
})

/**
 * Of these, loginWithGoogle passes on idToken, and socialToken as the access token.
 */
const google = { idToken: 'dev:anna@example.vn', socialToken: '', serverAuthCode: '' }

test('stores the account that will get the records when a guest signs in with a provider', async () => {
  await recordAsGuest()
  await run(() => auth.loginWithGoogle(google))

  const { userInfo, accessToken, syncTrialUser } = store.getState().user
  expect(syncTrialUser).toEqual({ userIdSync: userInfo?._id, accessTokenSync: accessToken })
  // The transaction still belongs to the guest, because completeGuestSignIn only stores the new
  // owner. The next screen moves the records.
  expect(getTransactionOwner()).toBe(trialUserId)
})

test('keeps the guest signed in when the account cannot be loaded', async () => {
  await recordAsGuest()
  const setHeader = jest.spyOn(client, 'setHeader')
  // Only the next request fails. The login itself succeeds, so signIn has to log out again and put
  // the guest's token back into the header.
  jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('The server gave no answer'))
  await run(() => auth.loginWithGoogle(google))

  expect(getSession()).toMatchObject({ userId: trialUserId, isLoading: false })
  expect(meteorCore.getAuthToken()).toBeUndefined()
  expect(setHeader).toHaveBeenLastCalledWith('authorization', trialUserId)
})

test('completes a slow sign-in after the overlay has closed, unless the user has continued as a guest', async () => {
  await createVerifiedAccount()
  // Bound before the spy exists, so the delayed request reaches the server double and not the spy
  // itself.
  const send = client.request.bind(client) as (...request: unknown[]) => Promise<never>
  async function signInSlowly(meanwhile: () => Promise<unknown>) {
    const connection = Promise.withResolvers<void>()
    jest
      .spyOn(client, 'request')
      .mockImplementationOnce((...request) => connection.promise.then(() => send(...request)))
    // Not awaited here, because the sign-in cannot finish before connection is resolved below.
    const signIn = auth.loginWithEmailPassword(anna)
    await run(async () => store.dispatch(stopLoadingRoot()))
    await meanwhile()
    await run(async () => connection.resolve())
    // The answer is the same in both rounds. Giving up because the user has moved on is not a
    // wrong password.
    expect(await signIn).toEqual({ error: false })
  }

  await signInSlowly(async () => undefined)
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: anna.email }])
  await signOutUser()

  let guestProfile = ''
  await signInSlowly(async () => {
    guestProfile = await recordAsGuest()
    // The navigation is mocked, so the change of screen has to be imitated. signIn compares the
    // screen at its start with the current one, and drops the account if they differ.
    jest
      .mocked(navigationRef.getCurrentRoute)
      .mockReturnValue({ key: 'home', name: 'HOME', params: {} })
  })
  expect(getSession()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })
  expect(getTransactionOwner()).toBe(trialUserId)
})

test('signs a guest in again who reloads the app instead of signing up, with the chat', async () => {
  const guestProfile = await recordAsGuest()
  const entry = { accountProfileId: guestProfile, message: [createSampleMessage('coffee 30k')] }
  store.dispatch(sendMessageFreeProfile(entry))
  await run(async () => void signOutActions.leaveToSignUp())
  expect(getSession().userId).toBeUndefined()

  await run(() => resumeGuestSession(realm))
  expect(getSession()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })
  expect(store.getState().caching.messages).toEqual([
    expect.objectContaining({ accountProfileId: guestProfile }),
  ])

  // Leaving a second time, but now with a completed sign-up. From then on the guest session cannot
  // be resumed, and the guest's chat is gone.
  await run(async () => void signOutActions.leaveToSignUp())
  await run(() => auth.signUpWithEmailPassword(anna))
  expect(await resumeGuestSession(realm)).toBe(false)
  expect(store.getState().caching.messages).toEqual([])
})

test('stores the language on the device, and registers the device on the server, at sign-in', async () => {
  await createVerifiedAccount()
  // Must be set before the sign-in, because completeSignIn reads the token from the store once and
  // sends nothing if there is none.
  store.dispatch(setDeviceToken('push-token'))
  await run(() => auth.loginWithEmailPassword(anna))

  expect(await getItem(SAVED_LANGUAGE)).toBe('en')
  expect(deviceTokens.get('push-token')).toMatchObject({ accountId: getSession().userId })
})

test('changes nothing when the password is wrong', async () => {
  await createVerifiedAccount()
  const before = store.getState()
  let answer: unknown
  await run(async () => {
    answer = await auth.loginWithEmailPassword({ ...anna, password: 'Secret-2' })
  })
  expect(answer).toEqual({ error: true })
  // Compares the whole state, so the loading overlay must be closed again too.
  expect(store.getState()).toEqual(before)
})

test('does not report a wrong password when the server cannot be reached', async () => {
  // The call fails with a plain Error instead of a ServerError. By this difference
  // loginWithEmailPassword tells an unreachable server from a rejected password.
  jest.mocked(meteorCore.client.call).mockRejectedValue(new Error('The server cannot be reached'))
  let answer: unknown
  await run(async () => {
    answer = await auth.loginWithEmailPassword(anna)
  })
  expect(answer).toEqual({ error: false })
  expect(getSession()).toMatchObject({ userId: undefined, isLoading: false })
})
