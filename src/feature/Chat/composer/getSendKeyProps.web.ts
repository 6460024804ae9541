import type { TextInputProps } from 'react-native'
import { hasMouse } from '@/core/platform/hasMouse'
import { isComposing } from '@/core/platform/isComposing.web'

/**
 * Returns props for a text field. On a computer, Enter sends the message, and Shift+Enter starts a
 * new line.
 */
export const getSendKeyProps = (onSend: () => void): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress(event) {
    const key = event.nativeEvent as unknown as KeyboardEvent
    if (key.key !== 'Enter' || key.shiftKey || isComposing(key) || !hasMouse()) return
    event.preventDefault()
    onSend()
  },
})
