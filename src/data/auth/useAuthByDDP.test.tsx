import { act, renderHook } from '@testing-library/react-native'
import { trialUserId } from '@/core/constants/guest'
import { SAVED_LANGUAGE } from '@/core/constants/languages'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { UserCollection } from '@/core/database/collections/UserCollection'
import type { Database } from '@/core/database/Database'
import type { StoredRecord } from '@/core/database/log'
import { useRealm } from '@/core/database/RealmProvider'
import type { Collection } from '@/core/database/schema'
import { navigate, navigationRef } from '@/core/navigation/navigationRef'
import { getItem } from '@/core/platform/keyValueStore'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { restoreSlices } from '@/core/store/rootReducer'
import { setDeviceToken } from '@/core/store/slices/app'
import { stopLoadingRoot } from '@/core/store/slices/loading'
import { signOut } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { NOTIFICATION_SETTINGS } from '@/data/notification/documents'
import { changeUser } from '@/data/user/changeUser'
import { Providers } from '@/test/Providers'
import { localTransaction } from '@/test/samples'
import { deviceTokens, mailedToken, startServer } from '@/test/serverDouble'
import { useAuthByDDP } from './useAuthByDDP'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const newDevice = store.getState()
const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

let auth: ReturnType<typeof useAuthByDDP>
let realm: Database

const useDevice = () => {
  auth = useAuthByDDP()
  realm = useRealm()
}

beforeEach(async () => {
  startServer()
  await renderHook(useDevice, { wrapper: Providers })
  await act(async () => {
    await realm.write(() => realm.deleteAll())
    store.dispatch(restoreSlices(newDevice))
  })
})

const run = (operation: () => Promise<unknown>) => act(async () => void (await operation()))
const leave = () => run(async () => store.dispatch(signOut()))

/** Starts as a guest, records something and signs out again; answers the guest's profile. */
async function workAsGuest() {
  await run(auth.loginWithoutAccount)
  const accountProfileId = findLocalProfiles(realm, trialUserId)[0]?._id ?? ''
  await run(() =>
    realm.write(() =>
      realm.create(TransactionsCollection, localTransaction(trialUserId, accountProfileId)),
    ),
  )
  return accountProfileId
}

/** Whose the one transaction of the device is; none has been lost when there is an answer. */
const ownerOfTransaction = () => realm.all(TransactionsCollection)[0]?.userId

function session() {
  const { user, accountProfile, loading } = store.getState()
  return {
    userId: user.userInfo?._id,
    profiles: accountProfile.accountProfiles.map(({ _id }) => _id),
    isLoading: loading.isLoadingRoot,
  }
}

async function makeVerifiedAccount() {
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.resendVerificationEmail(anna.email))
  await run(() => auth.verifyEmail(mailedToken()))
  await leave()
}

test('a guest who signs up and never verifies finds everything as it was', async () => {
  const guestProfile = await workAsGuest()
  await leave()
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.loginWithEmailPassword(anna))
  expect(navigate).toHaveBeenCalledWith('EMAIL_VERIFY', { email: anna.email })
  expect(session()).toMatchObject({ profiles: [], isLoading: false })

  await run(auth.loginWithoutAccount)
  expect(session()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })
  expect(ownerOfTransaction()).toBe(trialUserId)
})

test('what the app has named for a guest is in the language that the guest chooses', async () => {
  await run(auth.loginWithoutAccount)
  const names = () => {
    const { user, accountProfile } = store.getState()
    return [user.userInfo?.profile?.name, accountProfile.accountProfiles[0]?.name]
  }
  expect(names()).toEqual(['Trial User', 'Personal Profile'])
  await run(() => changeUser(realm, { language: 'vi' }))
  expect(names()).toEqual(['Người dùng trải nghiệm', 'Hồ sơ cá nhân'])

  await run(() => changeUser(realm, { name: 'An' }))
  await run(() => changeUser(realm, { language: 'en' }))
  expect(names()).toEqual(['An', 'Hồ sơ cá nhân'])
})

const ownersRecords: Collection<StoredRecord, never>[] = [UserCollection, AccountProfilesCollection]

test.each(ownersRecords)(
  'a damaged record of the guest takes no other with it: $schema.name',
  async (collection) => {
    const guestProfile = await workAsGuest()
    const damage = () =>
      realm.write(() => realm.delete(collection, realm.all(collection)[0]?._id ?? ''))
    await run(damage)
    await leave()
    await run(auth.loginWithoutAccount)
    expect(session()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })

    await run(damage)
    await leave()
    await makeVerifiedAccount()
    await run(() => auth.loginWithEmailPassword(anna))
    expect(ownerOfTransaction()).toBe(session().userId)
  },
)

test('the first verified sign-in takes over what the guest recorded, and the next one keeps it', async () => {
  const guestProfile = await workAsGuest()
  await leave()
  await makeVerifiedAccount()

  for (const _signIn of ['first', 'next']) {
    await run(() => auth.loginWithEmailPassword(anna))
    const { userId, profiles } = session()
    expect(profiles).toEqual([guestProfile])
    expect(ownerOfTransaction()).toBe(userId)
    await leave()
  }
})

test('a guest’s records wait for the account that the guest has signed up for', async () => {
  const binh = { ...anna, email: 'binh@example.vn' }
  await makeVerifiedAccount()
  await run(() => auth.loginWithEmailPassword(anna))
  await run(() => changeUser(realm, { language: 'en' }))
  await leave()
  await workAsGuest()
  await leave()
  await run(() => auth.signUpWithEmailPassword(binh))
  await leave()
  await run(() => auth.loginWithEmailPassword(anna))
  expect(ownerOfTransaction()).toBe(trialUserId)
  await leave()

  await run(() => auth.resendVerificationEmail(binh.email))
  await run(() => auth.verifyEmail(mailedToken()))
  await run(() => auth.loginWithEmailPassword(binh))
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: binh.email }])
  expect(ownerOfTransaction()).toBe(session().userId)
})

test('a new account is reminded as its guest was', async () => {
  const _id = await workAsGuest()
  const addTransactionRemind = { hour: 5, minute: 30, days: ['Fri' as const], isReminded: true }
  const notices = { tutorialRemind: true, updateRemind: true }
  const settings = NotificationCollection.generate({ _id, addTransactionRemind, ...notices })
  await run(() => realm.write(() => realm.create(NotificationCollection, settings)))
  await leave()
  await makeVerifiedAccount()
  await run(() => auth.loginWithEmailPassword(anna))

  const { notificationSettings } = await client.request(NOTIFICATION_SETTINGS)
  expect(notificationSettings).toMatchObject({ addTransactionRemind, ...notices })
})

test('who mistyped the address signs up again and is the new account', async () => {
  await run(() => auth.signUpWithEmailPassword({ ...anna, email: 'ana@example.vn' }))
  await run(() => auth.signUpWithEmailPassword(anna))
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: anna.email }])
})

const google = { idToken: 'dev:anna@example.vn', socialToken: '', serverAuthCode: '' }

test('a guest who signs in with a provider is led to the screen that hands the records over', async () => {
  await workAsGuest()
  await run(() => auth.loginWithGoogle(google))

  const { userInfo, accessToken, syncTrialUser } = store.getState().user
  expect(syncTrialUser).toEqual({ userIdSync: userInfo?._id, accessTokenSync: accessToken })
  expect(ownerOfTransaction()).toBe(trialUserId)
})

test('a guest whose account cannot be loaded goes on as the guest, also for the server', async () => {
  await workAsGuest()
  const setHeader = jest.spyOn(client, 'setHeader')
  jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('The server gave no answer'))
  await run(() => auth.loginWithGoogle(google))

  expect(session()).toMatchObject({ userId: trialUserId, isLoading: false })
  expect(meteorCore.getAuthToken()).toBeUndefined()
  expect(setHeader).toHaveBeenLastCalledWith('authorization', trialUserId)
})

test('a sign-in may outlast the overlay, but who has gone on as a guest by then stays the guest', async () => {
  await makeVerifiedAccount()
  const send = client.request.bind(client) as (...request: unknown[]) => Promise<never>
  async function signInSlowly(meanwhile: () => Promise<unknown>) {
    const line = Promise.withResolvers<void>()
    jest
      .spyOn(client, 'request')
      .mockImplementationOnce((...request) => line.promise.then(() => send(...request)))
    const signIn = auth.loginWithEmailPassword(anna)
    await run(async () => store.dispatch(stopLoadingRoot()))
    await meanwhile()
    await run(async () => line.resolve())
    expect(await signIn).toEqual({ error: false })
  }

  await signInSlowly(async () => undefined)
  expect(store.getState().user.userInfo?.emails).toMatchObject([{ address: anna.email }])
  await leave()

  let guestProfile = ''
  await signInSlowly(async () => {
    guestProfile = await workAsGuest()
    jest
      .mocked(navigationRef.getCurrentRoute)
      .mockReturnValue({ key: 'home', name: 'HOME', params: {} })
  })
  expect(session()).toMatchObject({ userId: trialUserId, profiles: [guestProfile] })
  expect(ownerOfTransaction()).toBe(trialUserId)
})

test('a sign-in leaves the language on the device and the device with the server', async () => {
  await makeVerifiedAccount()
  store.dispatch(setDeviceToken('push-token'))
  await run(() => auth.loginWithEmailPassword(anna))

  expect(await getItem(SAVED_LANGUAGE)).toBe('en')
  expect(deviceTokens.get('push-token')).toMatchObject({ accountId: session().userId })
})

test('a wrong password changes nothing', async () => {
  await makeVerifiedAccount()
  const before = store.getState()
  let answer: unknown
  await run(async () => {
    answer = await auth.loginWithEmailPassword({ ...anna, password: 'Secret-2' })
  })
  expect(answer).toEqual({ error: true })
  expect(store.getState()).toEqual(before)
})

test('a sign-in that the server never heard of does not blame the password', async () => {
  jest.mocked(meteorCore.client.call).mockRejectedValue(new Error('The server cannot be reached'))
  let answer: unknown
  await run(async () => {
    answer = await auth.loginWithEmailPassword(anna)
  })
  expect(answer).toEqual({ error: false })
  expect(session()).toMatchObject({ userId: undefined, isLoading: false })
})
