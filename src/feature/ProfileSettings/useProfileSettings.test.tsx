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
import { sampleProfile } from '@/test/samples'
import { useProfileSettings } from './useProfileSettings'

const mockChange = jest.fn()
const mockDelete = jest.fn().mockResolvedValue(true)

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/data/accountProfile/changeProfile', () => ({
  changeProfile: (...params: unknown[]) => mockChange(...params.slice(1)),
  deleteProfile: (...params: unknown[]) => mockDelete(...params.slice(1)),
}))

const own = (_id: string, role: 'Owner' | 'Member' = 'Owner') =>
  sampleProfile(_id, { members: [{ userId: 'an', role, state: 'Accepted' }] })

let dialog: Partial<DialogOptions> | undefined

async function open(...profiles: AccountProfile[]) {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles(profiles))
  store.dispatch(setSelectedAccountProfileId(profiles[0]?._id ?? ''))
  jest.spyOn(ModalProviderService, 'show').mockImplementation((options) => {
    dialog = options
  })
  const { result } = await renderHook(useProfileSettings, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

beforeEach(() => jest.clearAllMocks())

test('a new name shows at once, is announced when it is kept, and gives way when it is not', async () => {
  const settings = await open(own('home'))
  for (const isKept of [true, false]) {
    let answer = (_: boolean) => {}
    mockChange.mockReturnValue(
      new Promise((resolve) => {
        answer = resolve
      }),
    )
    settings.current.showModalEditProfileName()
    // Not awaited: the server takes its time.
    await act(async () => void dialog?.onChangeValue?.(' Our house '))
    expect(settings.current.name).toBe('Our house')
    expect(mockChange).toHaveBeenCalledWith(expect.objectContaining({ _id: 'home' }), {
      name: 'Our house',
    })
    jest.mocked(showToast).mockClear()
    await act(async () => answer(isKept))
    expect(settings.current.name).toBe('home')
    expect(showToast).toHaveBeenCalledTimes(isKept ? 1 : 0)
  }
})

test('a name of blanks is none, and the profile keeps the one it has', async () => {
  const settings = await open(own('home'))
  settings.current.showModalEditProfileName()
  await act(async () => dialog?.onChangeValue?.('   '))
  expect([mockChange, showToast].map((called) => jest.mocked(called).mock.calls)).toEqual([[], []])
})

test('the profile that the question was about is deleted, whatever is selected by then', async () => {
  const settings = await open(own('home'), own('work'))
  settings.current.navigatorButtons.at(-1)?.data[0]?.onPress?.()
  await act(async () => store.dispatch(setSelectedAccountProfileId('work')))
  await act(async () => dialog?.onPressYes?.())
  expect(mockDelete).toHaveBeenCalledWith(expect.objectContaining({ _id: 'home' }))
})

test.each([
  ['the settings', 1],
  ['another screen', 0],
])('who sees %s when the profile is gone is taken back %i times', async (next, times) => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(false)
  const showScreen = (key: string) =>
    jest
      .mocked(navigationRef.getCurrentRoute)
      .mockReturnValue({ key, name: 'PROFILE_SETTINGS', params: {} })
  showScreen('the settings')
  const settings = await open(own('home'), own('work'))
  settings.current.navigatorButtons.at(-1)?.data[0]?.onPress?.()
  mockDelete.mockImplementationOnce(async () => {
    showScreen(next)
    return true
  })
  await act(async () => dialog?.onPressYes?.())
  expect(goBack).toHaveBeenCalledTimes(times)
})

test.each([
  ['the owner of several', [own('home'), own('work')], 'Delete profile', false],
  ['who has no other', [own('home')], 'Delete profile', true],
  ['a member', [own('home', 'Member'), own('work')], 'Leave profile', false],
  [
    'who has left already',
    [{ ...own('home', 'Member'), isUserNotInProfile: true }, own('work')],
    'Leave profile',
    true,
  ],
])('the way out for %s', async (_, profiles, leftLabel, isDisable) => {
  const settings = await open(...profiles)
  expect(settings.current.navigatorButtons.at(-1)?.data).toMatchObject([{ leftLabel, isDisable }])
})
