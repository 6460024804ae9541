import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import { TEXT_FIELDS } from '@/core/platform/textFields.web'
import { useReturnToOpener } from '@/core/platform/useReturnToOpener'
import type { PhysicalKeysProps } from './PhysicalKeys'
import { useTypedKeys } from './useTypedKeys'

/** The browser's form: listens to the whole page, so that no field has to have the focus. */
export function PhysicalKeys(props: PhysicalKeysProps) {
  const { isKey, type } = useTypedKeys(props)
  const place = useRef<ComponentRef<typeof View>>(null)
  useReturnToOpener()

  const act = useEffectEvent((event: KeyboardEvent, isAtControl: boolean) => {
    if (!(place.current instanceof Element) || !isMeant(event, place.current)) return
    if (event.key === 'Enter' && isAtControl) return
    const close = { Enter: props.onEnter, Escape: props.onEscape }[event.key]
    if (!isKey(event.key) && !close) return
    keep(event)
    if (!close) return type(event.key, event.code === 'NumpadDecimal')
    if (event.repeat) return
    close()
    keepUntilReleased(event.key)
  })

  useEffect(() => {
    const opener = document.activeElement
    // Enter belongs to a button that the Tab key led to, not to one that was clicked before.
    let isOnTheWay = false
    const listen = (event: KeyboardEvent) => {
      if (event.key === 'Tab') isOnTheWay = true
      act(event, isOnTheWay && document.activeElement !== opener)
    }
    const settle = () => {
      isOnTheWay = false
    }
    addEventListener('keydown', listen, true)
    addEventListener('pointerdown', settle, true)
    return () => {
      removeEventListener('keydown', listen, true)
      removeEventListener('pointerdown', settle, true)
    }
  }, [])

  return <View ref={place} />
}

/** Whether a key goes to the keypad, and not to a field or to what lies over it. */
function isMeant(event: KeyboardEvent, keypad: Element) {
  if (event.ctrlKey || event.metaKey || event.altKey) return false
  if (!keypad.checkVisibility() || keypad.closest('[aria-hidden=true], [inert]')) return false
  const topDialog = [...document.querySelectorAll('[aria-modal=true]')].at(-1)
  if (topDialog && !topDialog.contains(keypad)) return false
  return !document.activeElement?.matches(TEXT_FIELDS)
}

function keep(event: KeyboardEvent) {
  event.preventDefault()
  event.stopPropagation()
}

/** The keypad is gone when the key comes up: held, Enter would open it again, and Escape close the dialog. */
function keepUntilReleased(key: string) {
  const keepSame = (event: KeyboardEvent) => {
    if (event.key !== key) return
    if (event.type === 'keyup' || !event.repeat) {
      removeEventListener('keydown', keepSame, true)
      removeEventListener('keyup', keepSame, true)
    }
    if (event.type === 'keyup' || event.repeat) keep(event)
  }
  addEventListener('keydown', keepSame, true)
  addEventListener('keyup', keepSame, true)
}
