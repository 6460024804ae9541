import { use } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { RadioGroupContext } from '@/components/RadioGroup/RadioGroupContext'
import type { PressFadeProps } from './PressFade'
import { pressKeys } from './pressKeys'
import './focusRing.web'

/** The browser's form: dims by a style transition, answers the keys of its role, and has a touch margin. */
export function PressFade({
  activeOpacity,
  hitSlop,
  style,
  children,
  accessibilityState,
  ...rest
}: PressFadeProps) {
  const isDisabled = accessibilityState?.disabled ?? rest.disabled
  const isButton = rest.accessibilityRole === 'button'
  const isInRadioGroup = use(RadioGroupContext) && rest.accessibilityRole === 'radio'

  // Not by the browser's own "disabled": who stands on a button keeps the place while it is locked.
  const tellDisabled = (control: unknown) => {
    if (control instanceof Element) control.ariaDisabled = isDisabled ? 'true' : null
  }

  return (
    <Pressable
      {...rest}
      {...pressKeys}
      {...(isInRadioGroup && { tabIndex: -1 })}
      ref={tellDisabled}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      // Only what is one of several is selected.
      {...{ [isButton ? 'aria-pressed' : 'aria-selected']: accessibilityState?.selected }}
      style={({ pressed, hovered }: { pressed: boolean; hovered?: boolean }) => [
        fade,
        style,
        hovered && !isDisabled && styles.hovered,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {children}
      {hitSlop != null && !rest.disabled && <View style={[styles.margin, outset(hitSlop)]} />}
    </Pressable>
  )
}

function outset(hitSlop: NonNullable<PressFadeProps['hitSlop']>) {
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
