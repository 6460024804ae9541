/*
 * Holds `top` above a scrolling area and switches its shadow on while content is scrolled beneath
 * it. Each scroll event compares the vertical offset with zero and stores the result as state.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants'

interface ScrollUnderProps {
  /** Stays where it is, and casts a shadow on what is scrolled under it. */
  top: ReactNode
  children: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
}

export function ScrollUnder({ top, children, contentContainerStyle }: ScrollUnderProps) {
  // An offset of 12 makes this true, and scrolling back to 0 makes it false again.
  const [isFixed, setIsFixed] = useState(false)

  return (
    <View style={styles.frame}>
      <View style={[styles.top, isFixed && styles.shadow]}>{top}</View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsFixed(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
    </View>
  )
}

/**
 * `flex: 1` bounds the height, so the content scrolls inside the frame.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  top: { zIndex: 1, backgroundColor: COLORS.NEUTRAL0 },
  shadow: { boxShadow: '0 5px 10px rgba(97, 110, 123, 0.25)' },
})
