import { use } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { RadioGroupContext } from '@/components/RadioGroup/RadioGroupContext'
import type { FadingTouchableProps } from './FadingTouchable'
import { pressKeyProps } from './pressKeyProps'
import './focusRing.web'

/**
 * A control that becomes slightly transparent while it is pressed. Browsers do not support `hitSlop` and some
 * keys, such as the space bar for a check box, so this component adds them.
 */
export function FadingTouchable({
  activeOpacity,
  hitSlop,
  style,
  children,
  accessibilityState,
  ...rest
}: FadingTouchableProps) {
  const isDisabled = accessibilityState?.disabled ?? rest.disabled
  const isButton = rest.accessibilityRole === 'button'
  const isInRadioGroup = use(RadioGroupContext) && rest.accessibilityRole === 'radio'

  // Sets `aria-disabled` instead of `disabled`. Otherwise, a button that is disabled for a moment would lose
  // the focus.
  const setAriaDisabled = (control: unknown) => {
    if (!(control instanceof Element)) return
    if (isDisabled) control.setAttribute('aria-disabled', 'true')
    else control.removeAttribute('aria-disabled')
  }

  return (
    <Pressable
      {...rest}
      {...pressKeyProps}
      {...(isInRadioGroup && { tabIndex: -1 })}
      ref={setAriaDisabled}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      // `aria-selected` is only valid for an option in a group. A selected button needs `aria-pressed`.
      {...{ [isButton ? 'aria-pressed' : 'aria-selected']: accessibilityState?.selected }}
      style={({ pressed, hovered }: { pressed: boolean; hovered?: boolean }) => [
        fade,
        style,
        hovered && !isDisabled && styles.hovered,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {children}
      {hitSlop != null && !rest.disabled && (
        <View style={[styles.margin, getTouchAreaStyle(hitSlop)]} />
      )}
    </Pressable>
  )
}

function getTouchAreaStyle(hitSlop: NonNullable<FadingTouchableProps['hitSlop']>) {
  const sides =
    typeof hitSlop === 'number'
      ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop }
      : hitSlop
  return {
    top: -(sides.top ?? 0),
    bottom: -(sides.bottom ?? 0),
    left: -(sides.left ?? 0),
    right: -(sides.right ?? 0),
  }
}

const fadeInBrowser = {
  opacity: 1,
  transitionProperty: 'opacity, filter',
  transitionDuration: '150ms',
  userSelect: 'none',
}
const fade: ViewStyle = fadeInBrowser

const styles = StyleSheet.create({
  margin: { position: 'absolute' },
  hovered: { filter: 'brightness(0.94)' },
})
