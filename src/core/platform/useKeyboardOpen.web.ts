import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { TEXT_FIELDS } from './textFields.web'

/** What a keyboard leaves of a phone on its side, and no phone has without one. */
const LEFT_BY_KEYBOARD = 270

const isField = (target: EventTarget | null) =>
  target instanceof Element && target.matches(TEXT_FIELDS)

/**
 * The browser's form. Nothing tells of the keyboard there, which makes the window lower: it is noticed
 * where it leaves very little.
 */
export function useKeyboardOpen() {
  const { height } = useWindowDimensions()
  const [isWriting, setIsWriting] = useState(false)

  useEffect(() => {
    const enter = ({ target }: FocusEvent) => setIsWriting(isField(target))
    const leave = ({ relatedTarget }: FocusEvent) => setIsWriting(isField(relatedTarget))
    addEventListener('focusin', enter)
    addEventListener('focusout', leave)
    return () => {
      removeEventListener('focusin', enter)
      removeEventListener('focusout', leave)
    }
  }, [])

  return isWriting && height < LEFT_BY_KEYBOARD
}
