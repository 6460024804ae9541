/*
 * Tests the settings hook without a screen: the data layer, the toast and the navigation are
 * mocked, while the store is real. Each test decides how `mockUpdate` answers, calls a handler of
 * the hook, and checks the shown picture or the request that was sent.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { useAccountSettings } from './useAccountSettings'

/**
 * Jest moves `jest.mock` calls above this line and lets their factories use outer variables only
 * if the names start with `mock`.
 */
const mockUpdate = jest.fn()

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }))
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/data/user/useUserByDDP', () => ({
  useUserByDDP: () => ({ updateUserProfile: mockUpdate }),
}))

const PICTURE = 'https://pictures.example/an.jpg'

async function openSettings() {
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An', profile_pic: PICTURE } }))
  const { result } = await renderHook(useAccountSettings, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  return result
}

// The tests count calls, so calls from an earlier test must not remain.
beforeEach(() => jest.clearAllMocks())

test('shows a picked picture at once, and restores the old one when saving fails', async () => {
  // Keeps the save pending until the test calls this function, so that the picture can be checked
  // before and after the answer.
  let resolveUpdate = (_: { success: boolean }) => {}
  mockUpdate.mockReturnValue(
    new Promise((resolve) => {
      resolveUpdate = resolve
    }),
  )
  const settings = await openSettings()
  await act(async () => {
    settings.current.onSetImageUri({ thumbnailUri: 'file:///new.jpg', imgBase64: 'AAAA' })
  })
  expect(settings.current.picture).toBe('file:///new.jpg')

  await act(async () => resolveUpdate({ success: false }))
  expect(settings.current.picture).toBe(PICTURE)
  expect(showToast).not.toHaveBeenCalled()
})

test.each([
  [' An Nguyễn ', [[{ name: 'An Nguyễn' }]]],
  ['  ', []],
])('trims the name "%s" before saving it, and does not save an empty one', async (typed, sent) => {
  mockUpdate.mockResolvedValue({ success: true })
  const dialog = jest.spyOn(ModalProviderService, 'show')
  const settings = await openSettings()
  // Opens the mocked dialog. Its `onChangeValue` is then called by hand, as if the user had
  // confirmed the typed text.
  settings.current.onShowEditUserName()
  await act(async () => dialog.mock.lastCall?.[0]?.onChangeValue?.(typed))
  expect(mockUpdate.mock.calls).toEqual(sent)
  // One toast for each saved name, and none for the blank one.
  expect(showToast).toHaveBeenCalledTimes(sent.length)
})
