import { type ComponentRef, type ReactNode, type RefObject, useLayoutEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { type Box, getPopoverPosition } from './getPopoverPosition'

export interface PopoverCardProps {
  /** The button that opens the card, or a view around it. */
  anchor: RefObject<ComponentRef<typeof View> | null>
  width: number
  /** The content must scroll if it can be taller than the window. */
  children: ReactNode
}

/** The card of a popover. When the window changes, the card moves together with its button. */
export function PopoverCard({ anchor, width, children }: PopoverCardProps) {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const [button, setButton] = useState<Box>()
  const [height, setHeight] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the button moves when the window changes
  useLayoutEffect(() => {
    anchor.current?.measureInWindow((x, y, width, height) => setButton({ x, y, width, height }))
  }, [anchor, window.width, window.height])

  const bounds = {
    x: insets.left + MARGIN,
    y: insets.top + MARGIN,
    width: window.width - insets.left - insets.right - 2 * MARGIN,
    height: window.height - insets.top - insets.bottom - 2 * MARGIN,
  }
  const place = button && height > 0 && getPopoverPosition(button, { width, height }, bounds)

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.card, { width, maxHeight: bounds.height }, place || styles.unplaced]}
    >
      {children}
    </View>
  )
}

/** The minimum distance between the card and the edges of the window. */
const MARGIN = SPACING.SPACING_8

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
    boxShadow: '0 4px 16px rgba(31, 41, 51, 0.15)',
  },
  unplaced: { opacity: 0 },
})
