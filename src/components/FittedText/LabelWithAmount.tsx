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

/** A label on the left and an amount on the right. If they do not fit side by side, the amount moves below. */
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
  // Do not replace these two properties by `flex: 1`: on phones, the line would have no height inside a column.
  line: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // Centres the content vertically, even if the amount has moved below the label.
    alignContent: 'center',
    columnGap: SPACING.SPACING_8,
  },
  subject: { flexGrow: 1, flexShrink: 1 },
  sum: { alignItems: 'flex-end', maxWidth: '100%', marginLeft: 'auto' },
})
