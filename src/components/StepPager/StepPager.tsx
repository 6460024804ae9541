import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { clippedStyle } from './clippedStyle'
import { hiddenContentProps } from './hiddenContentProps'

interface StepPagerProps {
  /** The index of the visible page. */
  currentStep: number
  /** The pages in order. Each needs a key, so that it keeps its state when others are added or removed. */
  children: ReactNode
}

/**
 * Shows one of several pages. All pages stay mounted, but the keyboard and screen readers can only reach
 * the current one. Users cannot swipe between the pages.
 */
export function StepPager({ currentStep, children }: StepPagerProps) {
  const position = useDerivedValue(() => withTiming(currentStep))
  // Uses percentages, because a covered screen has no width. The pages would slide in again when it reopens.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${-100 * position.get()}%` }],
  }))

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.pages, slide]}>
        {Children.map(Children.toArray(children), (page, index) => (
          <View {...(index !== currentStep && hiddenContentProps)} style={styles.page}>
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, ...clippedStyle },
  pages: { flex: 1, flexDirection: 'row' },
  page: { width: '100%' },
})
