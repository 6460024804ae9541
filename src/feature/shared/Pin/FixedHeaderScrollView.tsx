/*
 * Keeps a header in place above a scroll view and gives it a shadow once the content has moved.
 * The scroll handler writes one boolean, and the header's style reads it.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants'

interface FixedHeaderScrollViewProps {
  /** A header that does not scroll. It has a shadow while the content below is scrolled. */
  header: ReactNode
  children: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
}

export function FixedHeaderScrollView({
  header,
  children,
  contentContainerStyle,
}: FixedHeaderScrollViewProps) {
  // At offset 0, or at a negative one while iOS bounces, this is false and the shadow is off.
  const [isScrolled, setIsScrolled] = useState(false)

  return (
    <View style={styles.frame}>
      <View style={[styles.top, isScrolled && styles.shadow]}>{header}</View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
    </View>
  )
}

/**
 * `zIndex` lifts the header above the later sibling, so the list does not paint over the shadow.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  top: { zIndex: 1, backgroundColor: COLORS.NEUTRAL0 },
  shadow: { boxShadow: '0 5px 10px rgba(97, 110, 123, 0.25)' },
})
