import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { KeyboardAvoiderProps } from './KeyboardAvoider'

/**
 * Moves its content up while the on-screen keyboard is open. Only Safari needs this: other browsers shrink
 * the page instead, because `public/index.html` sets `interactive-widget`.
 */
export function KeyboardAvoider({
  enabled = true,
  keyboardVerticalOffset,
  style,
  ...rest
}: KeyboardAvoiderProps) {
  const container = useRef<ComponentRef<typeof View>>(null)
  const [coveredHeight, setCoveredHeight] = useState(0)

  useEffect(() => {
    const { visualViewport } = window
    if (!enabled || !visualViewport) return
    const update = () => setCoveredHeight(measureCoveredHeight(container.current, visualViewport))
    visualViewport.addEventListener('resize', update)
    visualViewport.addEventListener('scroll', update)
    addEventListener('focusin', update)
    return () => {
      visualViewport.removeEventListener('resize', update)
      visualViewport.removeEventListener('scroll', update)
      removeEventListener('focusin', update)
      setCoveredHeight(0)
    }
  }, [enabled])

  return (
    <View
      {...rest}
      ref={container}
      style={[styles.fill, style, coveredHeight > 0 && { paddingBottom: coveredHeight }]}
    />
  )
}

/**
 * Returns the height that the keyboard covers at the bottom of the page. Returns 0 if the user is typing
 * outside the container.
 */
function measureCoveredHeight(container: unknown, { height, offsetTop, scale }: VisualViewport) {
  if (!(container instanceof Element && container.contains(document.activeElement))) return 0
  // Undoes Safari's scrolling, which would hide the top of the app. The padding already keeps the field visible.
  if (offsetTop > 0 && scale < 1.01) scrollTo(0, 0)
  const covered = document.documentElement.clientHeight - height * scale - offsetTop
  return Math.max(0, Math.round(covered))
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
