/*
 * Drives the picker as a user would, from the edit button through the sheet to the camera, with
 * permissions, camera and alerts replaced by mocks. The code between the button and these mocks
 * runs for real, so the tests also cover how permission states and failures reach the two
 * callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert } from 'react-native'
import { checkPermission, requestPermission } from '@/core/platform/permissions'
import { capturePhoto } from '@/core/platform/photos'
import { ImagePicker } from './ImagePicker'

// Jest moves these mocks above the imports, so the picker already loads the mocked modules.
jest.mock('@/core/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}))
jest.mock('@/core/platform/photos', () => ({ capturePhoto: jest.fn() }))

const onSetImageUri = jest.fn()
const setLoading = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  // This clears the recorded calls but keeps mocked results, so the defaults below are set again
  // for each test.
  jest.clearAllMocks()
  jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  jest.mocked(checkPermission).mockResolvedValue('granted')
  jest.mocked(capturePhoto).mockResolvedValue({ uri: 'file:///me.jpg', base64: 'AAAA' })
})
afterEach(() => jest.useRealTimers())

async function takePhoto() {
  await render(<ImagePicker onSetImageUri={onSetImageUri} setLoading={setLoading} />)
  await fireEvent.press(screen.getByLabelText('Change Avatar'))
  await fireEvent.press(screen.getByText('Take a photo'))
  // Matches the delay before the picker runs an action. The async variant also lets the promises
  // of the permission check and the camera settle.
  await act(() => jest.advanceTimersByTimeAsync(500))
}

test('returns the cropped photo', async () => {
  await takePhoto()
  expect(onSetImageUri).toHaveBeenCalledWith({ thumbnailUri: 'file:///me.jpg', imgBase64: 'AAAA' })
  // Compares the whole call list, so an extra or missing loading change fails too.
  expect(setLoading.mock.calls).toEqual([[true], [false]])
})

test('requests access if it was not requested before', async () => {
  jest.mocked(checkPermission).mockResolvedValue('denied')
  jest.mocked(requestPermission).mockResolvedValue('granted')
  await takePhoto()
  expect(onSetImageUri).toHaveBeenCalled()
})

test.each([
  ['the user cancels', () => jest.mocked(capturePhoto).mockRejectedValue(new Error('cancelled'))],
  ['access is blocked', () => jest.mocked(checkPermission).mockResolvedValue('blocked')],
  ['there is no camera', () => jest.mocked(checkPermission).mockResolvedValue('unavailable')],
  ['the check fails', () => jest.mocked(checkPermission).mockRejectedValue(new Error('no answer'))],
])('returns no picture when %s', async (_, prepare) => {
  prepare()
  await takePhoto()
  expect(onSetImageUri).not.toHaveBeenCalled()
  // Loading must also end when no picture arrives, or the caller would stay in its loading state.
  expect(setLoading).toHaveBeenLastCalledWith(false)
})

test('shows an alert instead of the camera when access is blocked', async () => {
  jest.mocked(checkPermission).mockResolvedValue('blocked')
  await takePhoto()
  expect(capturePhoto).not.toHaveBeenCalled()
  expect(Alert.alert).toHaveBeenCalled()
})
