import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { TEXT_FIELD_SELECTOR } from './textFields.web'

/** In pixels. The window is lower than this only on a phone in landscape with an open keyboard. */
const MIN_HEIGHT_WITHOUT_KEYBOARD = 270

const isField = (target: EventTarget | null) =>
  target instanceof Element && target.matches(TEXT_FIELD_SELECTOR)

/**
 * Returns whether the on-screen keyboard is open. Browsers do not report this, but the keyboard makes the
 * window lower. Only detects a keyboard that leaves very little height for the page.
 */
export function useIsKeyboardOpen() {
  const { height } = useWindowDimensions()
  const [isFieldFocused, setIsFieldFocused] = useState(false)

  useEffect(() => {
    const handleFocusIn = ({ target }: FocusEvent) => setIsFieldFocused(isField(target))
    const handleFocusOut = ({ relatedTarget }: FocusEvent) =>
      setIsFieldFocused(isField(relatedTarget))
    addEventListener('focusin', handleFocusIn)
    addEventListener('focusout', handleFocusOut)
    return () => {
      removeEventListener('focusin', handleFocusIn)
      removeEventListener('focusout', handleFocusOut)
    }
  }, [])

  return isFieldFocused && height < MIN_HEIGHT_WITHOUT_KEYBOARD
}
