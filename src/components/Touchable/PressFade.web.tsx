import { type KeyDownEvent, Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import type { PressFadeProps } from './PressFade'
import './focusRing.web'

/** Roles whose Space key the browser layer does not take for a press. */
const SPACE_ROLES = ['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'option']

/** The browser's form: dims by a style transition, answers the Space key, and has a touch margin. */
export function PressFade({
  activeOpacity,
  hitSlop,
  style,
  children,
  accessibilityRole,
  accessibilityState,
  ...rest
}: PressFadeProps) {
  const pressBySpace = (event: KeyDownEvent) => {
    if (event.nativeEvent.key !== ' ' || !SPACE_ROLES.includes(accessibilityRole ?? '')) return
    event.preventDefault()
    if (event.target instanceof HTMLElement) event.target.click()
  }

  return (
    <Pressable
      {...rest}
      onKeyDown={pressBySpace}
      accessibilityRole={accessibilityRole}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-disabled={accessibilityState?.disabled ?? rest.disabled}
      aria-expanded={accessibilityState?.expanded}
      aria-selected={accessibilityState?.selected}
      style={({ pressed }) => [fade, style, pressed && { opacity: activeOpacity }]}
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
  transitionProperty: 'opacity',
  transitionDuration: '150ms',
  userSelect: 'none',
}
const fade: ViewStyle = fadeInBrowser

const styles = StyleSheet.create({
  margin: { position: 'absolute' },
})
