/*
 * Checks what `useSignOutAndWipe` leaves behind in the store, the local database and the server
 * double. A test signs in, opens a confirmation dialog through `actions`, and presses one of its
 * buttons, which come from the options that the spy in `beforeEach` stored in `dialog`. Where a
 * failure or a slow server is needed, `mockAnswer` replaces the answer to a single operation after
 * the sign-in. The helpers share the variables that `useDevice` fills, so they work only after the
 * render in `beforeEach`.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { DialogOptions } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { restoreSlices } from '@/core/store/rootReducer'
import { setDeviceToken } from '@/core/store/slices/app'
import { stopLoadingRoot } from '@/core/store/slices/loading'
import { store } from '@/core/store/store'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { Providers } from '@/test/Providers'
import { deviceTokens, getMailedToken, startServer } from '@/test/serverDouble'
import { useSignOutAndWipe } from './useSignOutAndWipe'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
// The hooks and this file share one instance of the server double, so a token that the hooks
// remove also disappears from the `deviceTokens` checked here.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * State of the store before the first test. `restoreSlices` puts it back, so that no session or
 * device token passes from one test to the next.
 */
const newDevice = store.getState()
const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

let auth: ReturnType<typeof useAuthByDDP>
let profiles: ReturnType<typeof useAccountProfileAPI>
let actions: ReturnType<typeof useSignOutAndWipe>
let realm: Database
let dialog: Partial<DialogOptions> | undefined

/**
 * Reassigned on each render. Read `actions` only after signing in, because its `isGuest` decides
 * which sign-out dialog opens.
 */
const useDevice = () => {
  auth = useAuthByDDP()
  profiles = useAccountProfileAPI()
  actions = useSignOutAndWipe()
  realm = useRealm()
}

beforeEach(async () => {
  jest.restoreAllMocks()
  // Some tests expect exactly one toast or none, so calls from earlier tests must not count.
  jest.mocked(showToast).mockClear()
  jest.spyOn(ModalProviderService, 'show').mockImplementation((options) => {
    dialog = options
  })
  startServer()
  await renderHook(useDevice, { wrapper: Providers })
  // `realm` is set during the render above, so this cannot move before it.
  await act(async () => {
    await realm.write(() => realm.deleteAll())
    store.dispatch(restoreSlices(newDevice))
  })
})

/**
 * `act` flushes the renders that the operation causes, which also refreshes `actions` for the next
 * step. It passes no result on, so `canSignIn` hands its own out through a variable.
 */
const run = (operation: () => unknown) => act(async () => void (await operation()))

async function signInAsAnna() {
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.resendVerificationEmail(anna.email))
  await run(() => auth.verifyEmail(getMailedToken()))
  await run(() => store.dispatch(setDeviceToken('phone')))
  await run(() => auth.loginWithEmailPassword(anna))
  await run(() => profiles.createAccountProfileAndDefaultPinPage())
}

/** Presses a button of the open dialog, as the user would. */
async function press(label: string) {
  const custom = dialog?.customButtonsLayout?.buttons.find((button) => button.labelButton === label)
  // If neither lookup matches, `onPress` is falsy and the helper throws. A test thus fails on a
  // wrong label instead of pressing nothing.
  const onPress = custom?.onPressButton ?? (dialog?.labelButtonYes === label && dialog.onPressYes)
  if (!onPress) throw new Error(`The dialog has no "${label}"`)
  await run(onPress)
}

const isSignedIn = () => store.getState().user.accessToken !== null
const hasRecords = () => realm.all(AccountProfilesCollection).length > 0

/** Whether the server still accepts the account's password. */
async function canSignIn() {
  // A successful call signs Anna in again, so it comes last in a test.
  let isWrong = true
  await run(async () => {
    isWrong = (await auth.loginWithEmailPassword(anna)).error
  })
  return !isWrong
}

/** Replaces the server's answer to one operation. All others work normally. */
const mockAnswer = (operation: string, answer: () => Promise<never>) => {
  // Keeps the original function. Calling `client.request` inside the mock would call the mock
  // again.
  const { request } = client
  jest.spyOn(client, 'request').mockImplementation((document, ...variables) => {
    if (JSON.stringify(document).includes(operation)) return answer()
    return request(document, ...variables)
  })
  const call = jest.mocked(meteorCore.client.call)
  const answerCall = call.getMockImplementation()
  // Operations can reach the server in two ways, as documents through `request` and as methods
  // through `call`, so both are replaced. Here the name must match exactly.
  call.mockImplementation(async (method, ...params) =>
    method === operation ? answer() : answerCall?.(method, ...params),
  )
}
const failRequest = (operation: string) =>
  mockAnswer(operation, () => Promise.reject(new Error('offline')))

test('keeps the records when signing out, and stops push messages to the device', async () => {
  await signInAsAnna()
  expect(deviceTokens.get('phone')).toBeDefined()
  await run(actions.onPressSignOut)
  // Pressing the menu row only opens the dialog; the session ends after the confirmation.
  expect(isSignedIn()).toBe(true)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(true)
  expect(deviceTokens.get('phone')).toBeUndefined()
})

test('signs out without an error message when the server cannot be reached', async () => {
  await signInAsAnna()
  failRequest('removeDeviceToken')
  await run(actions.onPressSignOut)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(true)
  expect(showToast).not.toHaveBeenCalled()
})

test('signs out when the loading overlay ends, even without an answer from the server', async () => {
  await signInAsAnna()
  const endOverlay = () => store.dispatch(stopLoadingRoot())
  // Never settles, and closes the overlay from a timer. `rejectWhenOverlayCloses` must then end
  // the wait, or `press` would hang.
  mockAnswer('removeDeviceToken', () => new Promise(() => setTimeout(endOverlay)))
  await run(actions.onPressSignOut)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(true)
})

test('deletes a wiped account from the server and from the device', async () => {
  await signInAsAnna()
  await run(actions.onPressWipeAccount)
  await press('Yes, do it')

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(false)
  expect(await canSignIn()).toBe(false)
})

test.each(['removeDeviceToken', 'wipeAccount'])(
  'keeps the account and shows an error when %s fails during a wipe',
  async (operation) => {
    await signInAsAnna()
    failRequest(operation)
    await run(actions.onPressWipeAccount)
    await press('Yes, do it')

    expect(isSignedIn()).toBe(true)
    expect(hasRecords()).toBe(true)
    // When `wipeAccount` fails, the token has already been removed, so this holds only because
    // `wipeOnServer` saves it again.
    expect(deviceTokens.get('phone')).toBeDefined()
    expect(showToast).toHaveBeenCalledTimes(1)
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }))
    expect(await canSignIn()).toBe(true)
  },
)

test('keeps the records of a user who signed in before a slow wipe finished', async () => {
  await signInAsAnna()
  const response = Promise.withResolvers<never>()
  mockAnswer('wipeAccount', () => response.promise)
  await run(actions.onPressWipeAccount)
  // Not awaited: `wipeAccount` stays pending until `response` is resolved, so `press` would not
  // return.
  await run(() => void dialog?.onPressYes?.())
  await run(() => store.dispatch(stopLoadingRoot()))
  await run(actions.onPressSignOut)
  await press('Yes, sign out')
  await run(auth.loginWithoutAccount)
  // Anna's wipe gets its answer now, during a guest's session. The token comparison in
  // `wipeAccountUser` is there for this case.
  await run(() => response.resolve(undefined as never))

  expect(isSignedIn()).toBe(true)
  expect(hasRecords()).toBe(true)
})

test.each([
  ['Yes, sign up now', true],
  ['No, just sign out', false],
])('signs a guest out on "%s" (keeps the records: %s)', async (answer, isKept) => {
  await run(auth.loginWithoutAccount)
  await run(actions.onPressSignOut)
  expect(hasRecords()).toBe(true)
  await press(answer)

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(isKept)
})

test.each([
  ['onPressSignOut', 'No, just sign out'],
  ['onPressWipeAccount', 'Yes, do it'],
] as const)(
  'keeps a guest signed in when the records cannot be deleted: %s',
  async (action, answer) => {
    await run(auth.loginWithoutAccount)
    // Makes the deletion fail, but only after the guest has signed in.
    jest.spyOn(realm, 'write').mockRejectedValue(new Error('The disk is full'))
    await run(actions[action])
    await press(answer)

    expect(isSignedIn()).toBe(true)
    expect(showToast).toHaveBeenCalledTimes(1)
  },
)

test("wipes a guest's records without a request to the server", async () => {
  await run(auth.loginWithoutAccount)
  const request = jest.spyOn(client, 'request')
  await run(actions.onPressWipeAccount)
  await press('Yes, do it')

  expect(isSignedIn()).toBe(false)
  expect(hasRecords()).toBe(false)
  expect(request).not.toHaveBeenCalled()
})
