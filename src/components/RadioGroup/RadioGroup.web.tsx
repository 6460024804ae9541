import { type FocusEvent, type KeyDownEvent, View } from 'react-native'
import { isFocusInside } from '@/components/Input/frameFocus.web'
import type { RadioGroupProps } from './RadioGroup'
import { RadioGroupContext } from './RadioGroupContext'

/**
 * Makes the group a single tab stop. Tab focuses the selected radio, and the arrow keys move on from
 * there. The group itself takes the focus first, because a long list may not have rendered that radio.
 */
export function RadioGroup({
  label,
  isChosenByPress = false,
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
        onKeyDown={(event) => handleKeyDown(event, steps, !isChosenByPress)}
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
  // Ignores clicks between the radios, and Shift+Tab on its way out of the group.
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
    // Focuses the group first. From there, Shift+Tab moves to the control before the group.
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
