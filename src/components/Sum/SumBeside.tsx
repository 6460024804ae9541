import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface SumBesideProps {
  /** What the amount belongs to. */
  children: ReactNode
  sum: ReactNode
  /** The room that this needs at least. */
  least?: number
  style?: StyleProp<ViewStyle>
}

/** An amount at the end of a line. Where that leaves too little to what it belongs to, it stands below. */
export const SumBeside = ({ children, sum, least = normalize(84), style }: SumBesideProps) => (
  <View style={[styles.line, style]}>
    <View style={[styles.subject, { flexBasis: least }]}>{children}</View>
    <View style={styles.sum}>{sum}</View>
  </View>
)

const styles = StyleSheet.create({
  // Not `flex`, with which a phone gives it no height in a column.
  line: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // What wraps would stand at the top of a higher place.
    alignContent: 'center',
    columnGap: SPACING.SPACING_8,
  },
  subject: { flexGrow: 1, flexShrink: 1 },
  sum: { alignItems: 'flex-end', maxWidth: '100%', marginLeft: 'auto' },
})
