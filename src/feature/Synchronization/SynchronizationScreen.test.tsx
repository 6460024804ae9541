/*
 * Runs the path of a guest from sign-up through the verification link to the transfer of records,
 * against a server double and the real store, database and navigation. A helper first creates the
 * guest and the account on real timers; another then switches to fake timers and opens the link,
 * after which each test moves time forward in seconds. From that point, five seconds lead to the
 * synchronization screen and a sixth covers the transfer itself. The tests differ in what they
 * disturb on the way: the session, the response, or the moment of going back.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { goBack, navigate, navigationRef } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { store } from '@/core/store/store'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { NOTIFICATION_SETTINGS } from '@/data/notification/documents'
import { updateCurrentUser } from '@/data/user/updateCurrentUser'
import { EmailVerifyStatusScreen } from '@/feature/EmailVerifyStatus/EmailVerifyStatusScreen'
import { Providers } from '@/test/Providers'
import { createSampleLocalTransaction } from '@/test/samples'
import { getMailedToken, startServer } from '@/test/serverDouble'
import { SynchronizationScreen } from './SynchronizationScreen'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/platform/notifications', () => ({}))
// The client imported above is therefore the double's own object, so spying on its request method
// also intercepts the requests that the screens make.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const { Navigator, Screen } = createStackNavigator()

/**
 * Set on each render of Home, so that tests can call hook results from outside a component. They
 * are usable only after the render in beforeEach.
 */
let auth: ReturnType<typeof useAuthByDDP>
let realm: Database

function Home() {
  auth = useAuthByDDP()
  realm = useRealm()
  return null
}

/**
 * Home is the first screen and stays mounted beneath the others, which also gives goBack a
 * destination.
 */
const app = (
  <NavigationContainer ref={navigationRef}>
    <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Screen name="MAIN_BOTTOM_TAB" component={Home} />
      <Screen name="EMAIL_VERIFY_STATUS" component={EmailVerifyStatusScreen} />
      <Screen name="MAIN_SYNCHRONIZATION" component={SynchronizationScreen} />
    </Navigator>
  </NavigationContainer>
)

/**
 * Waits for the operation inside act, so that the resulting state updates are rendered before the
 * next line. The result is discarded.
 */
const run = (operation: () => Promise<unknown>) => act(async () => void (await operation()))

/** Advances the timers second by second, because each second starts only after a render. */
async function passSeconds(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
}

/**
 * Reads the store anew on each call. A state object kept in a variable would not show later
 * changes.
 */
const getUserState = () => store.getState().user

/** Creates an account for a guest, who remains signed in as a guest. */
async function signUpAsGuest(email: string) {
  // The guest has to exist before a language can be stored for it. The first test later expects
  // this language on the account.
  await run(auth.loginWithoutAccount)
  await run(() => updateCurrentUser(realm, { language: 'vi' }))
  await run(() => auth.signUpWithEmailPassword({ name: 'Anna', email, password: 'Secret-1' }))
  await run(() => auth.resendVerificationEmail(email))
  // Signing up must not replace the guest: the account takes over only on the synchronization
  // screen.
  expect(getUserState().userInfo?._id).toBe(trialUserId)
}

async function openVerificationLink() {
  // Must come before the navigation, so that the countdown is created on fake timers and
  // passSeconds can drive it.
  jest.useFakeTimers()
  await run(async () => navigate('EMAIL_VERIFY_STATUS', { meteorToken: getMailedToken() }))
}

// The server double has to be running before the app renders. The empty operation lets pending
// asynchronous work finish before a test starts.
beforeEach(async () => {
  startServer()
  await render(app, { wrapper: Providers })
  await run(async () => {})
})
// Otherwise the next test would begin its sign-up on fake timers that nothing advances.
afterEach(() => jest.useRealTimers())

test("transfers a guest's records after the address is verified, and then opens the sign-in", async () => {
  await signUpAsGuest('anna@example.vn')
  const [profile] = findLocalProfiles(realm, trialUserId)
  const settings = {
    addTransactionRemind: { hour: 5, minute: 30, days: ['Fri' as const], isReminded: true },
    tutorialRemind: true,
    updateRemind: true,
  }
  // The settings use the profile's id as their own, which ties them to the guest's profile.
  await run(() =>
    realm.write(() =>
      realm.create(
        NotificationCollection,
        NotificationCollection.generate({ _id: profile?._id ?? '', ...settings }),
      ),
    ),
  )
  await openVerificationLink()
  expect(screen.getByText('Go to sync screen in 5 seconds')).toBeTruthy()
  await passSeconds(4)
  expect(screen.getByText('Go to sync screen in 1 seconds')).toBeTruthy()

  // The fifth second ends the countdown and opens the synchronization screen. The next one exceeds
  // the minimum of 500 ms for the progress message, so the result is visible.
  await passSeconds(1)
  expect(screen.getByText('Waiting for synchronization')).toBeTruthy()
  await passSeconds(1)
  expect(screen.getByText('Synchronization successful')).toBeTruthy()
  const accountId = getUserState().currentUserId
  // The profile is moved, not copied: none remains with the guest, and the account has exactly
  // one.
  expect(findLocalProfiles(realm, trialUserId)).toEqual([])
  expect(findLocalProfiles(realm, accountId)).toHaveLength(1)
  const { notificationSettings } = await client.request(NOTIFICATION_SETTINGS)
  expect(notificationSettings).toMatchObject(settings)

  // Three seconds after the success message the account is still signed in. Two more complete the
  // countdown of five, which signs the user out.
  await passSeconds(3)
  expect(getUserState().userInfo).toMatchObject({ _id: accountId, language: 'vi' })
  await passSeconds(2)
  expect(getUserState()).toMatchObject({ userInfo: null, accessToken: null, syncTrialUser: null })
})

test("names the profile with a guest's records after the guest has reset the password of an account", async () => {
  await run(auth.loginWithoutAccount)
  const [profile] = findLocalProfiles(realm, trialUserId)
  // Gives the guest's profile a record, so that there is something to move and a profile to name.
  await run(() =>
    realm.write(() =>
      realm.create(
        TransactionsCollection,
        createSampleLocalTransaction(trialUserId, profile?._id ?? ''),
      ),
    ),
  )
  jest.useFakeTimers()
  // Supplies the account and its token directly. The screen then finds them in the store and
  // starts with the transfer, without switching the guest first.
  await run(async () => auth.configSyncTrialUser({ id: 'anna', token: 'new' }))
  await run(async () => navigate('MAIN_SYNCHRONIZATION'))
  await passSeconds(1)
  expect(showToast).toHaveBeenLastCalledWith(
    expect.objectContaining({ text1: expect.stringContaining('“Personal Profile”') }),
  )
})

test('signs the guest out on going back after the records were transferred', async () => {
  await signUpAsGuest('binh@example.vn')
  await openVerificationLink()
  // Five seconds of countdown and one for the transfer, so going back happens on the success
  // message.
  await passSeconds(6)
  await run(async () => goBack())
  expect(getUserState().userInfo).toBeNull()
})

test("opens the sign-in and keeps the records if the guest's account was created on another device", async () => {
  await signUpAsGuest('chi@example.vn')
  // Ends the server session while the store still holds the guest, as on a device where the
  // account was not created.
  await run(async () => meteorCore.logout())
  await openVerificationLink()
  await fireEvent.press(screen.getByText('Go to login screen'))
  expect(getUserState().userInfo).toBeNull()
  expect(findLocalProfiles(realm, trialUserId)).toHaveLength(1)
})

test('keeps the guest signed in on going back while the account is still loading', async () => {
  await signUpAsGuest('giang@example.vn')
  await openVerificationLink()
  const response = Promise.withResolvers<void>()
  // Has to be bound before the spy replaces the method. Otherwise the delayed call would go
  // through the spy again.
  const send = client.request.bind(client) as (...request: unknown[]) => Promise<never>
  jest
    .spyOn(client, 'request')
    .mockImplementationOnce((...request) => response.promise.then(() => send(...request)))
  // Reaches the synchronization screen with its request still held back. No account is in the
  // store yet, so going back is not prevented.
  await passSeconds(6)
  await run(async () => goBack())
  // The response arrives after the screen has closed and must not switch the guest to the account.
  await run(async () => response.resolve())
  await passSeconds(1)
  expect(getUserState().userInfo?._id).toBe(trialUserId)
  expect(findLocalProfiles(realm, trialUserId)).toHaveLength(1)
})

test('lets the user retry a transfer that could not start', async () => {
  await signUpAsGuest('dung@example.vn')
  await openVerificationLink()
  // Only the next request fails. The retry reaches the server double again.
  const request = jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('Offline'))
  await passSeconds(6)
  // Shows that the failure came from the rejected request and not from an earlier step.
  expect(request).toHaveBeenCalled()
  await fireEvent.press(screen.getByText('Try again'))
  await passSeconds(1)
  expect(screen.getByText('Synchronization successful')).toBeTruthy()
})
