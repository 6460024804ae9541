/*
 * Draws two nested discs from the `checked` prop alone and keeps no state. Checking recolours the
 * outer disc and gives the inner one another size.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface RadioProps {
  checked?: boolean
  customContainerStyle?: StyleProp<ViewStyle>
}

/** The circle of a radio button. The row around it must handle presses and accessibility. */
export function Radio({ checked = false, customContainerStyle }: RadioProps) {
  // `customContainerStyle` comes last, so it can override even the checked colour.
  return (
    <View style={[styles.back, checked && styles.backChecked, customContainerStyle]}>
      <View style={[styles.front, checked && styles.frontChecked]} />
    </View>
  )
}

/**
 * Must stay above `styles`, which calls it while the module loads. `frontChecked` replaces only
 * width and height and keeps the radius set here.
 */
const getDiscStyle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  back: {
    ...getDiscStyle(SPACING.SPACING_24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.NEUTRAL20,
  },
  backChecked: { backgroundColor: COLORS.PRIMARY60 },
  front: { ...getDiscStyle(SPACING.SPACING_18), backgroundColor: COLORS.NEUTRAL0 },
  frontChecked: { width: SPACING.SPACING_10, height: SPACING.SPACING_10 },
})
