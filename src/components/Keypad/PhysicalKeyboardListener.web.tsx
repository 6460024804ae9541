import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import { isRendered } from '@/core/platform/isRendered.web'
import { TEXT_FIELD_SELECTOR } from '@/core/platform/textFields.web'
import { useRestoreFocus } from '@/core/platform/useRestoreFocus'
import type { PhysicalKeyboardListenerProps } from './PhysicalKeyboardListener'
import { useKeyMapping } from './useKeyMapping'

/** Lets users type on the computer's keyboard while a keypad is open, without focusing a text field. */
export function PhysicalKeyboardListener(props: PhysicalKeyboardListenerProps) {
  const { isKey, enterKey } = useKeyMapping(props)
  const marker = useRef<ComponentRef<typeof View>>(null)
  useRestoreFocus()

  const handleKey = useEffectEvent((event: KeyboardEvent, isOnButton: boolean) => {
    if (!(marker.current instanceof Element) || !isForKeypad(event, marker.current)) return
    if (event.key === 'Enter' && isOnButton) return
    const close = { Enter: props.onEnter, Escape: props.onEscape }[event.key]
    if (!isKey(event.key) && !close) return
    consumeEvent(event)
    if (!close) return enterKey(event.key, event.code === 'NumpadDecimal')
    if (event.repeat) return
    close()
    consumeUntilReleased(event.key)
  })

  useEffect(() => {
    const opener = document.activeElement
    // Enter closes the keypad, unless the user has moved the focus to a button with the Tab key. In that
    // case, Enter presses the button.
    let hasPressedTab = false
    const handleKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Tab') hasPressedTab = true
      handleKey(event, hasPressedTab && document.activeElement !== opener)
    }
    const handlePointerDown = () => {
      hasPressedTab = false
    }
    addEventListener('keydown', handleKeyDown, true)
    addEventListener('pointerdown', handlePointerDown, true)
    return () => {
      removeEventListener('keydown', handleKeyDown, true)
      removeEventListener('pointerdown', handlePointerDown, true)
    }
  }, [])

  return <View ref={marker} />
}

/** Returns whether a key press is meant for the keypad. Otherwise, it is meant for a text field or a dialog. */
function isForKeypad(event: KeyboardEvent, keypad: Element) {
  if (event.ctrlKey || event.metaKey || event.altKey) return false
  if (!isRendered(keypad) || keypad.closest('[aria-hidden=true], [inert]')) return false
  const topDialog = [...document.querySelectorAll('[aria-modal=true]')].at(-1)
  if (topDialog && !topDialog.contains(keypad)) return false
  return !document.activeElement?.matches(TEXT_FIELD_SELECTOR)
}

function consumeEvent(event: KeyboardEvent) {
  event.preventDefault()
  event.stopPropagation()
}

/**
 * Ignores repeated events of the key that closed the keypad, until the user releases it. Without this,
 * holding Enter would open the keypad again.
 */
function consumeUntilReleased(key: string) {
  const consumeSameKey = (event: KeyboardEvent) => {
    if (event.key !== key) return
    if (event.type === 'keyup' || !event.repeat) {
      removeEventListener('keydown', consumeSameKey, true)
      removeEventListener('keyup', consumeSameKey, true)
    }
    if (event.type === 'keyup' || event.repeat) consumeEvent(event)
  }
  addEventListener('keydown', consumeSameKey, true)
  addEventListener('keyup', consumeSameKey, true)
}
