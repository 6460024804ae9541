/*
 * Runs the settings hook against the real store, with the server calls, navigation and toasts
 * mocked. Dialogs are not rendered: a spy captures their options, and the tests press the buttons
 * by calling the captured callbacks. Every test therefore starts with open, then triggers a
 * dialog, and only then uses the captured options.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { DialogOptions } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { useProfileSettings } from './useProfileSettings'

/**
 * The mock prefix is required, because Jest lifts jest.mock calls above these constants and
 * rejects factories that refer to other outside names.
 */
const mockChange = jest.fn()
const mockDelete = jest.fn().mockResolvedValue(true)

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
// The wrapper functions look up the mocks when called, by which time the constants exist. They
// drop the first argument, so the assertions see the profile first.
jest.mock('@/data/accountProfile/changeProfile', () => ({
  changeProfile: (...params: unknown[]) => mockChange(...params.slice(1)),
  deleteProfile: (...params: unknown[]) => mockDelete(...params.slice(1)),
}))

/**
 * The member 'an' is the user that open signs in, so the role given here is the current user's
 * role.
 */
const profileWithRole = (_id: string, role: 'Owner' | 'Member' = 'Owner') =>
  createSampleProfile(_id, { members: [{ userId: 'an', role, state: 'Accepted' }] })

/**
 * Holds the options of the dialog shown last, and is not reset between tests.
 */
let dialog: Partial<DialogOptions> | undefined

/**
 * Overwrites the user, profiles and selection in the shared store, so nothing is left from an
 * earlier test. The first profile given becomes the selected one.
 */
async function open(...profiles: AccountProfile[]) {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles(profiles))
  store.dispatch(setSelectedAccountProfileId(profiles[0]?._id ?? ''))
  jest.spyOn(ModalProviderService, 'show').mockImplementation((options) => {
    dialog = options
  })
  const { result } = await renderHook(useProfileSettings, { wrapper: Providers })
  // Waits until the providers have rendered the hook, as there is no result before that.
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

// Clears recorded calls but keeps implementations, so mockDelete still resolves to true.
beforeEach(() => jest.clearAllMocks())

test('shows a new name at once, and restores the old one without a toast when saving fails', async () => {
  const settings = await open(profileWithRole('home'))
  // Both outcomes run on the same hook, which also shows that the first edit leaves nothing
  // behind.
  for (const isSaved of [true, false]) {
    // Keeps the promise's resolver in reach, so the test decides when the server answers.
    let resolveChange = (_: boolean) => {}
    mockChange.mockReturnValue(
      new Promise((resolve) => {
        resolveChange = resolve
      }),
    )
    settings.current.showModalEditProfileName()
    // Not awaited, because the server has not answered yet.
    await act(async () => void dialog?.onChangeValue?.(' Our house '))
    expect(settings.current.name).toBe('Our house')
    expect(mockChange).toHaveBeenCalledWith(expect.objectContaining({ _id: 'home' }), {
      name: 'Our house',
    })
    // Limits the count below to toasts shown after this answer.
    jest.mocked(showToast).mockClear()
    await act(async () => resolveChange(isSaved))
    // The name returns to 'home' even after success, because the mocked call does not update the
    // store.
    expect(settings.current.name).toBe('home')
    expect(showToast).toHaveBeenCalledTimes(isSaved ? 1 : 0)
  }
})

test('ignores a name that consists of spaces', async () => {
  const settings = await open(profileWithRole('home'))
  settings.current.showModalEditProfileName()
  await act(async () => dialog?.onChangeValue?.('   '))
  // Three spaces trim to an empty string, so rename returns before it reaches either mock.
  expect([mockChange, showToast].map((called) => jest.mocked(called).mock.calls)).toEqual([[], []])
})

test('deletes the profile that the dialog was opened for, even if another one is selected by then', async () => {
  const settings = await open(profileWithRole('home'), profileWithRole('work'))
  settings.current.navigatorButtons.at(-1)?.data[0]?.onPress?.()
  // The selection changes while the dialog is open, yet its callback still holds 'home' from the
  // render that opened it.
  await act(async () => store.dispatch(setSelectedAccountProfileId('work')))
  await act(async () => dialog?.onPressYes?.())
  expect(mockDelete).toHaveBeenCalledWith(expect.objectContaining({ _id: 'home' }))
})

test.each([
  ['the settings', 1],
  ['another screen', 0],
])('with %s open when the profile is deleted, goes back %i times', async (next, times) => {
  // Forces the phone path, because a tablet closes a panel instead of going back.
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(false)
  const showScreen = (key: string) =>
    jest
      .mocked(navigationRef.getCurrentRoute)
      .mockReturnValue({ key, name: 'PROFILE_SETTINGS', params: {} })
  showScreen('the settings')
  const settings = await open(profileWithRole('home'), profileWithRole('work'))
  settings.current.navigatorButtons.at(-1)?.data[0]?.onPress?.()
  // Changes the route while the deletion is running, after the hook has noted the key of the
  // settings screen. With 'another screen' the keys differ and no step back is expected.
  mockDelete.mockImplementationOnce(async () => {
    showScreen(next)
    return true
  })
  await act(async () => dialog?.onPressYes?.())
  expect(goBack).toHaveBeenCalledTimes(times)
})

// The first profile is the selected one, so its role decides the label. The second only raises the
// count to two, which shows that a former member's button is disabled for a reason other than
// having a single profile.
test.each([
  [
    'the owner of several profiles',
    [profileWithRole('home'), profileWithRole('work')],
    'Delete profile',
    false,
  ],
  ['the owner of a single profile', [profileWithRole('home')], 'Delete profile', true],
  [
    'a member',
    [profileWithRole('home', 'Member'), profileWithRole('work')],
    'Leave profile',
    false,
  ],
  [
    'a former member',
    [{ ...profileWithRole('home', 'Member'), isUserNotInProfile: true }, profileWithRole('work')],
    'Leave profile',
    true,
  ],
])(
  'offers %s the right button to delete or leave the profile',
  async (_, profiles, leftLabel, isDisable) => {
    const settings = await open(...profiles)
    // An array in toMatchObject must match in length too, so this also proves that the section has
    // exactly one row.
    expect(settings.current.navigatorButtons.at(-1)?.data).toMatchObject([{ leftLabel, isDisable }])
  },
)
