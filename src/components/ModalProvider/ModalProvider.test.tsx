/*
 * Drives the app-wide dialog through `ModalProviderService`, as other code would, and checks what
 * is on screen. Each test renders the provider before it shows a dialog. Fake timers decide
 * whether a closing dialog is still leaving or already gone, which determines the options that the
 * next dialog starts with.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import type { DialogOptions } from './dialogOptions'
import { ModalProvider } from './ModalProvider'

/**
 * `act` applies the state updates, so the next line of a test already sees the new dialog.
 */
const show = (options: Partial<DialogOptions>) => act(() => ModalProviderService.show(options))
const close = () => act(() => ModalProviderService.close())
const advanceTime = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('keeps the previous options when a dialog opens right after another one closed', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', labelButtonYes: 'OK' })
  await close()
  // 100 ms is shorter than `EXIT_DURATION` (200 ms), so the first dialog is still closing when the
  // second one opens.
  await advanceTime(100)
  await show({ title: 'Second' })
  await advanceTime(1000)
  expect(screen.getByText('Second')).toBeTruthy()
  expect(screen.getByText('OK')).toBeTruthy()
})

test('starts with the default options when a dialog opens later', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', labelButtonYes: 'OK' })
  await close()
  // 1000 ms is well past the closing animation, so the first dialog is gone and its options no
  // longer carry over.
  await advanceTime(1000)
  expect(screen.queryByText('First')).toBeNull()
  await show({ title: 'Second' })
  expect(screen.queryByText('OK')).toBeNull()
})

test('closes the dialog before calling onPressNo, which can open the next one', async () => {
  await render(<ModalProvider />)
  await show({
    labelButtonNo: 'No',
    // Opens the next dialog from inside the callback. If the dialog were hidden after this call,
    // "Next" would disappear too.
    onPressNo: () => ModalProviderService.show({ title: 'Next' }),
  })
  await fireEvent.press(screen.getByText('No'))
  await advanceTime(1000)
  expect(screen.getByText('Next')).toBeTruthy()
})

test('starts with a new input when one dialog opens another', async () => {
  await render(<ModalProvider />)
  await show({
    inputValue: 'Lan',
    labelButtonNo: 'No',
    onPressNo: () => ModalProviderService.show({ inputValue: 'Home' }),
  })
  // Changes the text first, because a field that was reused for the second dialog would still show
  // "Minh" instead of "Home".
  await fireEvent.changeText(screen.getByDisplayValue('Lan'), 'Minh')
  await fireEvent.press(screen.getByText('No'))
  expect(screen.getByDisplayValue('Home')).toBeTruthy()
})

test('closes by the escape gesture even if presses outside are disabled', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', isDisableBackdropPress: true })
  // Finds the layer by its prop, because it has no text or role to search for. If no element had
  // it, the dialog would stay open and the last check would fail.
  const [layer] = screen.container.queryAll(({ props }) => 'onAccessibilityEscape' in props)
  if (layer) await fireEvent(layer, 'accessibilityEscape')
  await advanceTime(1000)
  expect(screen.queryByText('First')).toBeNull()
})

test('passes on the text of the input, or shows an error if it is empty', async () => {
  const onChangeValue = jest.fn()
  await render(<ModalProvider />)
  await show({ inputValue: 'Lan', labelButtonYes: 'OK', onChangeValue })

  // An empty text must be refused: the error appears, the callback is not called and the dialog
  // stays open for another try.
  await fireEvent.changeText(screen.getByDisplayValue('Lan'), '')
  await fireEvent.press(screen.getByText('OK'))
  expect(await screen.findByText('Please fill in name')).toBeTruthy()
  expect(onChangeValue).not.toHaveBeenCalled()

  await fireEvent.changeText(screen.getByPlaceholderText('User name'), 'Minh')
  await advanceTime(1000)
  await fireEvent.press(screen.getByText('OK'))
  // Waits, because the field may pass on its text and hide the dialog only after the press has
  // been handled.
  await waitFor(() => expect(onChangeValue).toHaveBeenCalledWith('Minh'))
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull())
})
