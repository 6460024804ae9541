import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface SwitchProps {
  value: boolean
  /** Receives the new value. The caller must store it and pass it as `value`. */
  onChange: (value: boolean) => void
  /** The text beside the switch. */
  children: ReactNode
  /** Replaces the text for screen readers, for example if the text is too short to be clear. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** A row with a text and a switch. Users can press anywhere in the row. */
export function Switch({ value, onChange, children, accessibilityLabel, style }: SwitchProps) {
  const color = value ? COLORS.PRIMARY60 : COLORS.NEUTRAL20

  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: value }}
      activeOpacity={1}
      hitSlop={SPACING.SPACING_8}
      onPress={() => onChange(!value)}
      style={[styles.row, style]}
    >
      <View style={styles.text}>{children}</View>
      <Animated.View style={[styles.track, transition, { backgroundColor: color }]}>
        <Animated.View
          style={[
            styles.knob,
            transition,
            { borderColor: color, transform: [{ translateX: value ? TRAVEL : 0 }] },
          ]}
        >
          <Animated.View style={[styles.dot, transition, { backgroundColor: color }]} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  )
}

const KNOB = SPACING.SPACING_28
const WIDTH = SPACING.SPACING_24 * 2
const TRAVEL = WIDTH - KNOB
const DOT = SPACING.SPACING_6

const transition: CSSTransitionProperties = {
  transitionProperty: ['transform', 'backgroundColor', 'borderColor'],
  transitionDuration: 160,
  transitionTimingFunction: 'ease-out',
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_16 },
  text: { flex: 1 },
  track: {
    width: WIDTH,
    height: KNOB,
    borderRadius: KNOB / 2,
  },
  knob: {
    alignItems: 'center',
    justifyContent: 'center',
    width: KNOB,
    height: KNOB,
    borderWidth: 2,
    borderRadius: KNOB / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
  },
})
