/*
 * Tests the keypad together with its hook and a real store, through a small amount field that
 * opens it. The tests enter keys by touch, by screen reader and by a physical keyboard, then check
 * the displayed amount and whether the keypad is still there. Each one starts with a new store and
 * an open keypad.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BackHandler, Text } from 'react-native'
import { Provider } from 'react-redux'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { Calculator } from './Calculator'
import { useCalculator } from './useCalculator'

/**
 * Mounts the keypad only while `isVisibleCalc` is true, so a missing "7" key proves that it was
 * closed.
 */
function Amount() {
  const { value, isFull, isVisibleCalc, isDone, onShowCalc, onHideCalc, ...calculator } =
    useCalculator()
  return (
    <>
      <Text testID="amount" onPress={onShowCalc}>
        {value}
      </Text>
      {isFull && <Text>full</Text>}
      {isVisibleCalc && (
        <Calculator
          value={value}
          onChange={calculator.handleInput}
          onDone={calculator.handleCalc}
          isDone={isDone}
          onHideCalc={onHideCalc}
        />
      )}
    </>
  )
}

/**
 * The spy still calls the real method. Clearing it before each render makes the first recorded
 * call belong to the current test.
 */
const listen = jest.spyOn(BackHandler, 'addEventListener')
const key = (name: string) => screen.getByRole('button', { name })
const amount = () => screen.getByTestId('amount').props.children

beforeEach(async () => {
  listen.mockClear()
  await render(<Amount />, {
    wrapper: ({ children }) => <Provider store={configureCustomStore()}>{children}</Provider>,
  })
  await fireEvent.press(screen.getByTestId('amount'))
})

// The first "1" is entered at `touchStart`, and the press that follows adds nothing. "9" is
// entered by its touch alone, and "5" by a press without a touch, as a screen reader sends it.
// Counting both events of the first key would give "1195".
test('enters a key once, whether by touch, by a second finger or by a screen reader', async () => {
  await fireEvent(key('1'), 'touchStart')
  await fireEvent.press(key('1'))
  // React Native sends no press event if a second finger touches the screen before the first one leaves it.
  await fireEvent(key('9'), 'touchStart')
  await fireEvent(key('1'), 'touchEnd')
  await fireEvent.press(key('5'))
  expect(amount()).toBe('195')
})

test('accepts a physical keyboard, where Enter calculates the result and then closes the keypad', async () => {
  // The field starts with zeros, and the test appends to them. The component has to work out each
  // key from the difference between the old and the new text.
  const field = screen.getByDisplayValue(/^0+$/, { includeHiddenElements: true })
  let text = field.props.defaultValue
  const type = async (typed: string) => {
    for (const character of typed) {
      text += character
      await fireEvent.changeText(field, text)
    }
  }
  await type('1,2.5*4')
  // Cutting two characters acts like two backspaces and removes "*4". The typed comma has no
  // effect and the point is shown as a comma, so adding "/5" gives "12,5÷5", which is 2.50.
  text = text.slice(0, -2)
  await fireEvent.changeText(field, text)
  await type('/5')
  expect(amount()).toBe('12,5÷5')

  await fireEvent(field, 'submitEditing')
  expect(amount()).toBe('2.50')
  text = text.slice(0, -2)
  await fireEvent.changeText(field, text)
  expect(amount()).toBe('2.')
  // The amount is no longer a calculation, so this second Enter tidies "2." to "2" and closes the
  // keypad.
  await fireEvent(field, 'submitEditing')
  expect(amount()).toBe('2')
  expect(screen.queryByRole('button', { name: '7' })).toBeNull()
})

test('closes only the keypad when the back button is pressed', async () => {
  await fireEvent.press(key('7'))
  // Takes the listener from the second argument. If none was registered, `goBack?.` gives
  // undefined and the test fails. Returning true tells React Native that the press was handled, so
  // it goes no further.
  const [, goBack] = listen.mock.calls[0] ?? []
  await act(() => expect(goBack?.({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true))
  expect(screen.queryByRole('button', { name: '7' })).toBeNull()
  expect(amount()).toBe('7')
})

test('reports an amount as full until it changes', async () => {
  const press = async (keys: string) => {
    for (const name of keys) await fireEvent.press(key(name))
  }
  // Ten digits fit without a notice. The eleventh is refused, which leaves the amount as it was
  // and shows "full".
  await press('1200000000')
  expect(screen.queryByText('full')).toBeNull()
  await press('0')
  expect(amount()).toBe('1200000000')
  // `getByText` throws if the text is absent, so it works as an assertion without `expect`.
  screen.getByText('full')
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  screen.getByText('full')
  await fireEvent.press(screen.getByTestId('amount'))
  await press('+')
  expect(screen.queryByText('full')).toBeNull()
})
