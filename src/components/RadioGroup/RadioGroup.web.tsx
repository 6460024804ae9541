import { type FocusEvent, type KeyDownEvent, View } from 'react-native'
import { staysInside } from '@/components/Input/frameFocus.web'
import type { RadioGroupProps } from './RadioGroup'
import { RadioGroupContext } from './RadioGroupContext'

/**
 * One stop for the Tab key, which leads to the chosen radio; the arrows move on from there. The group
 * itself is the stop: a long list may not have drawn the chosen radio.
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
        onFocus={enter}
        onKeyDown={(event) => move(event, steps, !isChosenByPress)}
        style={style}
      >
        {children}
      </View>
    </RadioGroupContext>
  )
}

const RADIO = '[role=radio]'

function enter(event: FocusEvent) {
  const { currentTarget: group, target } = event
  if (!(group instanceof Element) || !(target instanceof Element)) return
  // A click beside the radios moves nothing, nor does the key that leads out backwards.
  const isEntering = target.matches(':focus-visible') && !staysInside(group, event)
  if (!isEntering || target.matches(RADIO)) return
  const radio = group.querySelector<HTMLElement>(`${RADIO}[aria-checked=true]`)
  const first = group.querySelector<HTMLElement>(RADIO)
  ;(radio ?? first)?.focus()
}

function move(
  event: KeyDownEvent,
  steps: Partial<Record<string, number>>,
  isChosenOnTheWay: boolean,
) {
  const { currentTarget: group, nativeEvent } = event
  if (!(group instanceof HTMLElement)) return
  if (nativeEvent.key === 'Tab' && nativeEvent.shiftKey) {
    // On its way back the key passes the group's own stop, from which it leaves.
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
  if (isChosenOnTheWay) next.click()
}
