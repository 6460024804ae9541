import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { KeyboardAvoiderProps } from './KeyboardAvoider'

/**
 * Keeps its content above the on-screen keyboard. Most browsers make the page lower while the keyboard is open, as
 * `interactive-widget` in `public/index.html` asks them to. Safari ignores that and lets the keyboard cover the page.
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

/** Returns how much of the page's lower end the keyboard covers, or 0 if the focused field is outside the container. */
function measureCoveredHeight(container: unknown, { height, offsetTop, scale }: VisualViewport) {
  if (!(container instanceof Element && container.contains(document.activeElement))) return 0
  // Safari scrolls the page to show the focused field, which hides the top of the app. The padding shows the field too.
  if (offsetTop > 0 && scale < 1.01) scrollTo(0, 0)
  const covered = document.documentElement.clientHeight - height * scale - offsetTop
  return Math.max(0, Math.round(covered))
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
