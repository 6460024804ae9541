import type { TextInputProps } from 'react-native'
import { hasMouse } from '@/core/platform/hasMouse'

/** On a computer Enter sends; together with Shift it makes a new line. */
export const sendKey = (onSend: () => void): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress(event) {
    const key = event.nativeEvent as unknown as KeyboardEvent
    // While a letter is put together from several keys, Enter ends only that.
    if (key.key !== 'Enter' || key.shiftKey || key.isComposing || !hasMouse()) return
    event.preventDefault()
    onSend()
  },
})
