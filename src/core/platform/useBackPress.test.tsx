/*
 * Checks that the hook reads the focus at each press, not when it registers its listener.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { renderHook } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { useBackPress } from './useBackPress'

test('handles the back button only while its screen is focused', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const isFocused = jest.fn(() => true)
  const closeKeypad = jest.fn()
  await renderHook(() => useBackPress(true, closeKeypad), {
    wrapper: ({ children }) => (
      <NavigationContext value={{ isFocused } as object as NavigationProp<ParamListBase>}>
        {children}
      </NavigationContext>
    ),
  })
  // Calls the registered listener directly, because its return value tells React Native whether
  // the press was handled.
  const press = () => listen.mock.calls[0]?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })

  // Nothing renders between the two presses, so the same listener must give both answers.
  isFocused.mockReturnValue(false)
  expect(press()).toBe(false)
  expect(closeKeypad).not.toHaveBeenCalled()
  isFocused.mockReturnValue(true)
  expect(press()).toBe(true)
  expect(closeKeypad).toHaveBeenCalledTimes(1)
})
