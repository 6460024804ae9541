/*
 * Tests signing out and wiping the account through the real hooks and store, with a server double
 * in place of the network. `beforeEach` renders the hooks and resets the database and the store; a
 * test then enters as Anna or as a guest, calls an exit, and answers the dialog. The dialog is not
 * drawn: the spy on `ModalProviderService.show` keeps its options in `dialog`, where `press` finds
 * the buttons. The outcome is read from the store, the database and the double's `deviceTokens`.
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
import { deviceTokens, mailedToken, startServer } from '@/test/serverDouble'
import { useAccountExits } from './useAccountExits'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
// `requireActual` gives the same module instance that this file imports, so `deviceTokens` and
// `mailedToken` reflect what the hooks did.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * Taken while the module loads, before a test dispatches anything, so `restoreSlices` can bring
 * back the untouched state.
 */
const newDevice = store.getState()
const anna = { name: 'Anna', email: 'anna@example.vn', password: 'Secret-1' }

let auth: ReturnType<typeof useAuthByDDP>
let profiles: ReturnType<typeof useAccountProfileAPI>
let exits: ReturnType<typeof useAccountExits>
let realm: Database
let dialog: Partial<DialogOptions> | undefined

/**
 * Runs inside a component and reassigns the variables on every render, so tests get callbacks that
 * know the latest state, for example after a login.
 */
const useDevice = () => {
  auth = useAuthByDDP()
  profiles = useAccountProfileAPI()
  exits = useAccountExits()
  realm = useRealm()
}

beforeEach(async () => {
  jest.restoreAllMocks()
  jest.mocked(showToast).mockClear()
  jest.spyOn(ModalProviderService, 'show').mockImplementation((options) => {
    dialog = options
  })
  startServer()
  await renderHook(useDevice, { wrapper: Providers })
  await act(async () => {
    // Needs the render above, because that is where `realm` gets its value.
    await realm.write(() => realm.deleteAll())
    store.dispatch(restoreSlices(newDevice))
  })
})

/**
 * Awaits the operation inside `act`, so its state updates are rendered before the next step. The
 * result is dropped; pass it out through a variable, as `canReturn` does.
 */
const run = (operation: () => unknown) => act(async () => void (await operation()))

async function enterAsAnna() {
  await run(() => auth.signUpWithEmailPassword(anna))
  await run(() => auth.resendVerificationEmail(anna.email))
  await run(() => auth.verifyEmail(mailedToken()))
  await run(() => store.dispatch(setDeviceToken('phone')))
  await run(() => auth.loginWithEmailPassword(anna))
  // Creates the kind of record that `keepsRecords` looks for.
  await run(() => profiles.createAccountProfileAndDefaultPinPage())
}

/** Presses the button of the open dialog, as `ModalProvider` would. */
async function press(label: string) {
  // Looks among the custom buttons first, then at the "yes" button. `labelButtonNo` is not
  // searched, so pressing it throws, as does a label that matches nothing.
  const custom = dialog?.customButtonsLayout?.buttons.find((button) => button.labelButton === label)
  const onPress = custom?.onPressButton ?? (dialog?.labelButtonYes === label && dialog.onPressYes)
  if (!onPress) throw new Error(`The dialog has no "${label}"`)
  await run(onPress)
}

const isSignedIn = () => store.getState().user.accessToken !== null
const keepsRecords = () => realm.all(AccountProfilesCollection).length > 0

/** Whether the account is still there for who knows its password. */
async function canReturn() {
  // A correct password signs Anna in and so changes the session. Call this after the other
  // expectations.
  let isWrong = true
  await run(async () => {
    isWrong = (await auth.loginWithEmailPassword(anna)).error
  })
  return !isWrong
}

/** The server answers everything but this operation. */
const answerWith = (operation: string, answer: () => Promise<never>) => {
  // Taken before `spyOn` replaces the property; otherwise the fallback below would call the mock
  // itself without end.
  const { request } = client
  jest.spyOn(client, 'request').mockImplementation((document, ...variables) => {
    // The name is searched in the whole serialised document, so a longer name that contains it
    // would match too.
    if (JSON.stringify(document).includes(operation)) return answer()
    return request(document, ...variables)
  })
  const call = jest.mocked(meteorCore.client.call)
  // Read before the next statement replaces it, so that other methods keep their answers.
  const answerCall = call.getMockImplementation()
  call.mockImplementation(async (method, ...params) =>
    method === operation ? answer() : answerCall?.(method, ...params),
  )
}
const refuse = (operation: string) =>
  answerWith(operation, () => Promise.reject(new Error('offline')))

test('signing out keeps the records, and the device gets no more messages', async () => {
  await enterAsAnna()
  expect(deviceTokens.get('phone')).toBeDefined()
  await run(exits.onPressSignOut)
  expect(isSignedIn()).toBe(true)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(true)
  expect(deviceTokens.get('phone')).toBeUndefined()
})

test('who cannot reach the server signs out all the same, without a word', async () => {
  await enterAsAnna()
  refuse('removeDeviceToken')
  await run(exits.onPressSignOut)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(true)
  expect(showToast).not.toHaveBeenCalled()
})

test('nobody waits for a silent server longer than the overlay shows', async () => {
  await enterAsAnna()
  const endOverlay = () => store.dispatch(stopLoadingRoot())
  // This promise never settles. The timer closes the overlay instead, and `press` would hang if
  // signing out still waited for the answer.
  answerWith('removeDeviceToken', () => new Promise(() => setTimeout(endOverlay)))
  await run(exits.onPressSignOut)
  await press('Yes, sign out')

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(true)
})

test('a wiped account is gone from the server and from the device', async () => {
  await enterAsAnna()
  await run(exits.onPressWipeAccount)
  await press('Yes, do it')

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(false)
  expect(await canReturn()).toBe(false)
})

test.each(['removeDeviceToken', 'wipeAccount'])(
  'a wipe that the server does not take at %s changes nothing and says so',
  async (operation) => {
    await enterAsAnna()
    refuse(operation)
    await run(exits.onPressWipeAccount)
    await press('Yes, do it')

    expect(isSignedIn()).toBe(true)
    expect(keepsRecords()).toBe(true)
    expect(deviceTokens.get('phone')).toBeDefined()
    expect(showToast).toHaveBeenCalledTimes(1)
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }))
    expect(await canReturn()).toBe(true)
  },
)

test('a wipe that the server takes late leaves alone who has come since', async () => {
  await enterAsAnna()
  const late = Promise.withResolvers<never>()
  answerWith('wipeAccount', () => late.promise)
  await run(exits.onPressWipeAccount)
  // `press` would wait for the wipe, which stays open until `late` is resolved, so the handler is
  // started here without waiting.
  await run(() => void dialog?.onPressYes?.())
  await run(() => store.dispatch(stopLoadingRoot()))
  await run(exits.onPressSignOut)
  await press('Yes, sign out')
  await run(auth.loginWithoutAccount)
  // The wipe gets its answer when a guest is already in. The guest's session and records must
  // stay.
  await run(() => late.resolve(undefined as never))

  expect(isSignedIn()).toBe(true)
  expect(keepsRecords()).toBe(true)
})

test.each([
  ['Yes, sign up now', true],
  ['No, just sign out', false],
])('a guest who answers "%s" keeps the records: %s', async (answer, isKept) => {
  await run(auth.loginWithoutAccount)
  await run(exits.onPressSignOut)
  expect(keepsRecords()).toBe(true)
  await press(answer)

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(isKept)
})

test.each([
  ['onPressSignOut', 'No, just sign out'],
  ['onPressWipeAccount', 'Yes, do it'],
] as const)('a guest whose records cannot be deleted stays: %s', async (exit, answer) => {
  await run(auth.loginWithoutAccount)
  // Fails only from here on, so that entering as a guest is not affected.
  jest.spyOn(realm, 'write').mockRejectedValue(new Error('The disk is full'))
  await run(exits[exit])
  await press(answer)

  expect(isSignedIn()).toBe(true)
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('a guest wipes the device without a word to the server', async () => {
  await run(auth.loginWithoutAccount)
  // Spies without replacing the answer, and only after the login, so that just the wipe is
  // observed.
  const request = jest.spyOn(client, 'request')
  await run(exits.onPressWipeAccount)
  await press('Yes, do it')

  expect(isSignedIn()).toBe(false)
  expect(keepsRecords()).toBe(false)
  expect(request).not.toHaveBeenCalled()
})
