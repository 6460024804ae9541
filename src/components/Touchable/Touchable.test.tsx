import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import * as navigation from '@/core/navigation/navigationRef'
import { Touchable, type TouchableProps } from './Touchable'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

async function pressTimes(times: number) {
  for (let press = 0; press < times; press++) await fireEvent.press(screen.getByText('5'))
}

test('presses in quick succession count once, and the next one later counts again', async () => {
  const onPress = jest.fn()
  await render(
    <Touchable onPress={onPress}>
      <Text>5</Text>
    </Touchable>,
  )
  await pressTimes(3)
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(300)
  await pressTimes(1)
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each<[string, TouchableProps]>([
  ['of a keypad', { debounceTime: 0 }],
  ['on a check box', { accessibilityRole: 'checkbox' }],
])('every press %s counts', async (_, props) => {
  const onPress = jest.fn()
  await render(
    <Touchable {...props} onPress={onPress}>
      <Text>5</Text>
    </Touchable>,
  )
  await pressTimes(5)
  expect(onPress).toHaveBeenCalledTimes(5)
})

test('the second half of a double tap presses nothing on the screen that the first half has opened', async () => {
  const onPress = jest.fn()
  await render(
    <>
      <Touchable onPress={() => onPress('menu')}>
        <Text>Menu</Text>
      </Touchable>
      <Touchable onPress={() => onPress('back')}>
        <Text>Back</Text>
      </Touchable>
    </>,
  )
  const tap = (name: string) =>
    fireEvent.press(screen.getByText(name), { nativeEvent: { pageX: 30, pageY: 30 } })
  const shown = jest.spyOn(navigation, 'shownScreens').mockReturnValue('home')
  await tap('Menu')
  shown.mockReturnValue('menu')
  jest.advanceTimersByTime(200)
  await tap('Back')
  expect(onPress.mock.calls).toEqual([['menu']])
  jest.advanceTimersByTime(200)
  await tap('Back')
  expect(onPress.mock.calls).toEqual([['menu'], ['back']])
})
