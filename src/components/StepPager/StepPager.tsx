import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { clippedStyle } from './clippedStyle'
import { hiddenContentProps } from './hiddenContentProps'

interface StepPagerProps {
  /** The index of the visible page. */
  currentStep: number
  /** The pages in their order. Each page needs a key to keep its state when other pages are added or removed. */
  children: ReactNode
}

/**
 * Shows one page of a form with several steps. The other pages stay mounted, but the keyboard and screen
 * readers cannot reach them.
 */
export function StepPager({ currentStep, children }: StepPagerProps) {
  const position = useDerivedValue(() => withTiming(currentStep))
  // Moves the pages by a percentage of the width. With pixels, they would slide in again each time the screen
  // reopens, because a covered screen has no width.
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
