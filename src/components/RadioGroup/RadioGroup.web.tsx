import { type FocusEvent, type KeyDownEvent, View } from 'react-native'
import { isFocusInside } from '@/components/Input/frameFocus.web'
import type { RadioGroupProps } from './RadioGroup'
import { RadioGroupContext } from './RadioGroupContext'

/**
 * Lets keyboard users press Tab to focus the selected radio button, and the arrow keys to move to the others.
 * The group itself is the tab stop, because a long list may not have rendered the selected button yet.
 */
export function RadioGroup({
  label,
  isSelectedOnlyByPress = false,
  columns = 1,
  children,
  style,
}: RadioGroupProps) {
  const steps = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns }

  return (
    <RadioGroupContext value={true}>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
        tabIndex={0}
        onFocus={focusSelectedRadio}
        onKeyDown={(event) => handleKeyDown(event, steps, !isSelectedOnlyByPress)}
        style={style}
      >
        {children}
      </View>
    </RadioGroupContext>
  )
}

const RADIO = '[role=radio]'

function focusSelectedRadio(event: FocusEvent) {
  const { currentTarget: group, target } = event
  if (!(group instanceof Element) || !(target instanceof Element)) return
  // Ignores clicks between the radio buttons, and Shift+Tab when the user leaves the group.
  const isEntering = target.matches(':focus-visible') && !isFocusInside(group, event)
  if (!isEntering || target.matches(RADIO)) return
  const radio = group.querySelector<HTMLElement>(`${RADIO}[aria-checked=true]`)
  const first = group.querySelector<HTMLElement>(RADIO)
  ;(radio ?? first)?.focus()
}

function handleKeyDown(
  event: KeyDownEvent,
  steps: Partial<Record<string, number>>,
  selectsOnMove: boolean,
) {
  const { currentTarget: group, nativeEvent } = event
  if (!(group instanceof HTMLElement)) return
  if (nativeEvent.key === 'Tab' && nativeEvent.shiftKey) {
    // Moves the focus to the group itself. From there, the browser handles Shift+Tab and moves to the
    // previous control.
    group.focus({ preventScroll: true })
    return
  }
  const step = steps[nativeEvent.key]
  if (!step) return
  event.preventDefault()
  const radios: (Element | null)[] = [...group.querySelectorAll(RADIO)]
  const next = radios[radios.indexOf(document.activeElement) + step]
  if (!(next instanceof HTMLElement)) return
  next.focus()
  if (selectsOnMove) next.click()
}
