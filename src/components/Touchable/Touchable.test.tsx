/*
 * Checks the two guards of `Touchable` against quick presses: the debounce time of a single
 * control, and the detection of a double tap whose second tap lands on another control. The second
 * guard remembers the last press in module state, which outlives a single test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Fragment, type PropsWithChildren } from 'react'
import { Text } from 'react-native'
import * as navigation from '@/core/navigation/navigationRef'
import { createBackHandlers, ModalBackHandlersContext } from '@/core/platform/backHandlers'
import { Touchable, type TouchableProps } from './Touchable'

// Jest's fake timers also replace `performance.now()`, so advancing them moves the clock that both
// guards read.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Passes no position, so double tap detection lets these presses through and only the debounce
 * time matters.
 */
async function pressRepeatedly(times: number) {
  for (let press = 0; press < times; press++) await fireEvent.press(screen.getByText('5'))
}

test('counts presses in quick succession once and a later press again', async () => {
  const onPress = jest.fn()
  await render(
    <Touchable onPress={onPress}>
      <Text>5</Text>
    </Touchable>,
  )
  await pressRepeatedly(3)
  expect(onPress).toHaveBeenCalledTimes(1)
  // The limit is exclusive: after exactly 500 ms, `500 < 500` is false and the press counts.
  jest.advanceTimersByTime(500)
  await pressRepeatedly(1)
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each<[string, TouchableProps]>([
  ['on a keypad', { debounceTime: 0 }],
  ['on a check box', { accessibilityRole: 'checkbox' }],
])('counts every press %s', async (_, props) => {
  const onPress = jest.fn()
  await render(
    <Touchable {...props} onPress={onPress}>
      <Text>5</Text>
    </Touchable>,
  )
  await pressRepeatedly(5)
  expect(onPress).toHaveBeenCalledTimes(5)
})

/**
 * Each case changes one more thing than the control: `answer` nothing, `screen` the mocked screen
 * keys, and `dialog` the modal context around the second control.
 */
const wrappers = {
  answer: Fragment,
  screen: Fragment,
  dialog: ({ children }: PropsWithChildren) => (
    <ModalBackHandlersContext value={createBackHandlers()}>{children}</ModalBackHandlersContext>
  ),
}

// Each case taps in a different place, so that it does not continue the double tap of the case before.
test.each([
  ['answer', 30],
  ['screen', 90],
  ['dialog', 150],
] as const)(
  'ignores the second tap of a double tap in the %s that the first tap opened',
  async (opened, pageX) => {
    const onPress = jest.fn()
    const Opened = wrappers[opened]
    await render(
      <>
        <Touchable onPress={() => onPress('delete')}>
          <Text>Delete</Text>
        </Touchable>
        <Opened>
          <Touchable onPress={() => onPress('yes')}>
            <Text>Yes</Text>
          </Touchable>
        </Opened>
      </>,
    )
    const tap = (name: string) =>
      fireEvent.press(screen.getByText(name), { nativeEvent: { pageX, pageY: 30 } })
    const shown = jest.spyOn(navigation, 'getShownScreenKeys').mockReturnValue('home')
    await tap('Delete')
    if (opened === 'screen') shown.mockReturnValue('next')
    jest.advanceTimersByTime(400)
    await tap('Yes')
    expect(onPress.mock.calls).toEqual([['delete']])
    // An ignored tap is not remembered, so the time still runs from the tap on "Delete": 400 + 100
    // = 500 ms, and the next tap counts.
    jest.advanceTimersByTime(100)
    await tap('Yes')
    expect(onPress.mock.calls).toEqual([['delete'], ['yes']])
  },
)
