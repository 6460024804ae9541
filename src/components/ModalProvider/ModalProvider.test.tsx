import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import type { DialogOptions } from './dialogOptions'
import { ModalProvider } from './ModalProvider'

const show = (options: Partial<DialogOptions>) => act(() => ModalProviderService.show(options))
const close = () => act(() => ModalProviderService.close())
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a dialog shown right after another closed keeps its options', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', labelButtonYes: 'OK' })
  await close()
  await pass(100)
  await show({ title: 'Second' })
  await pass(1000)
  expect(screen.getByText('Second')).toBeTruthy()
  expect(screen.getByText('OK')).toBeTruthy()
})

test('a dialog shown later begins with the defaults', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', labelButtonYes: 'OK' })
  await close()
  await pass(1000)
  expect(screen.queryByText('First')).toBeNull()
  await show({ title: 'Second' })
  expect(screen.queryByText('OK')).toBeNull()
})

test('No closes the dialog before its callback, which may show the next one', async () => {
  await render(<ModalProvider />)
  await show({
    labelButtonNo: 'No',
    onPressNo: () => ModalProviderService.show({ title: 'Next' }),
  })
  await fireEvent.press(screen.getByText('No'))
  await pass(1000)
  expect(screen.getByText('Next')).toBeTruthy()
})

test('a dialog that another one opens starts with its own input', async () => {
  await render(<ModalProvider />)
  await show({
    inputValue: 'Lan',
    labelButtonNo: 'No',
    onPressNo: () => ModalProviderService.show({ inputValue: 'Home' }),
  })
  await fireEvent.changeText(screen.getByDisplayValue('Lan'), 'Minh')
  await fireEvent.press(screen.getByText('No'))
  expect(screen.getByDisplayValue('Home')).toBeTruthy()
})

test('a dialog that a press beside it does not close can still be left', async () => {
  await render(<ModalProvider />)
  await show({ title: 'First', isDisableBackdropPress: true })
  const [layer] = screen.container.queryAll(({ props }) => 'onAccessibilityEscape' in props)
  if (layer) await fireEvent(layer, 'accessibilityEscape')
  await pass(1000)
  expect(screen.queryByText('First')).toBeNull()
})

test('the input is handed over when it holds a text, and otherwise says what is missing', async () => {
  const onChangeValue = jest.fn()
  await render(<ModalProvider />)
  await show({ inputValue: 'Lan', labelButtonYes: 'OK', onChangeValue })

  await fireEvent.changeText(screen.getByDisplayValue('Lan'), '')
  await fireEvent.press(screen.getByText('OK'))
  expect(await screen.findByText('Please fill in name')).toBeTruthy()
  expect(onChangeValue).not.toHaveBeenCalled()

  await fireEvent.changeText(screen.getByPlaceholderText('User name'), 'Minh')
  await pass(1000)
  await fireEvent.press(screen.getByText('OK'))
  await waitFor(() => expect(onChangeValue).toHaveBeenCalledWith('Minh'))
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull())
})
