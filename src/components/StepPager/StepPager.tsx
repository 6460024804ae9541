import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { cutOff } from './cutOff'
import { outOfReach } from './outOfReach'

interface StepPagerProps {
  /** The index of the page that is shown. */
  currentStep: number
  /** The pages in order, each with a key: it keeps what it holds while others come and go. */
  children: ReactNode
}

/**
 * Pages side by side, of which one is seen. All are built, and stay so; only the current one can be
 * reached by the keyboard and a screen reader. Nobody can swipe them.
 */
export function StepPager({ currentStep, children }: StepPagerProps) {
  const place = useDerivedValue(() => withTiming(currentStep))
  // Not by a measured width: a screen that is covered has none, and would slide anew on the way back.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${-100 * place.get()}%` }],
  }))

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.pages, slide]}>
        {Children.map(Children.toArray(children), (page, index) => (
          <View {...(index !== currentStep && outOfReach)} style={styles.page}>
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, ...cutOff },
  pages: { flex: 1, flexDirection: 'row' },
  page: { width: '100%' },
})
