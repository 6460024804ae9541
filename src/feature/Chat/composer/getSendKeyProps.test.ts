/*
 * Passes fake Enter presses to the browser version of the key handler and counts the sent
 * messages.
 */
import type { TextInputKeyPressEvent } from 'react-native'
import { getSendKeyProps } from './getSendKeyProps.web'

// Without a mouse the handler ignores Enter, and the first case would fail.
jest.mock('@/core/platform/hasMouse', () => ({ hasMouse: () => true }))

// The last column is the expected number of onSend calls.
test.each([
  ['sends on Enter', { keyCode: 13 }, 1],
  ['starts a new line on Shift+Enter', { keyCode: 13, shiftKey: true }, 0],
  ['only accepts the word that is being composed', { keyCode: 229, isComposing: true }, 0],
  ['only accepts the composed word in Safari', { keyCode: 229, isComposing: false }, 0],
])('%s', (_, key, sentMessages) => {
  const onSend = jest.fn()
  const nativeEvent = { key: 'Enter', ...key }
  const event = { nativeEvent, preventDefault: jest.fn() }
  getSendKeyProps(onSend).onKeyPress?.(event as unknown as TextInputKeyPressEvent)
  expect(onSend).toHaveBeenCalledTimes(sentMessages)
})
