import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface LabelWithAmountProps {
  /** The label of the amount. */
  children: ReactNode
  amount: ReactNode
  /** The minimum width of the label. */
  minLabelWidth?: number
  style?: StyleProp<ViewStyle>
}

/** A label with an amount at the end of the line. If there is too little space, the amount moves below. */
export const LabelWithAmount = ({
  children,
  amount,
  minLabelWidth = normalize(84),
  style,
}: LabelWithAmountProps) => (
  <View style={[styles.line, style]}>
    <View style={[styles.subject, { flexBasis: minLabelWidth }]}>{children}</View>
    <View style={styles.sum}>{amount}</View>
  </View>
)

const styles = StyleSheet.create({
  // With `flex` instead, the line would have no height in a column on phones.
  line: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // Otherwise, wrapped content would stay at the top of a taller container.
    alignContent: 'center',
    columnGap: SPACING.SPACING_8,
  },
  subject: { flexGrow: 1, flexShrink: 1 },
  sum: { alignItems: 'flex-end', maxWidth: '100%', marginLeft: 'auto' },
})
