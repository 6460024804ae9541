import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS, SPACING } from '@/core/constants'
import { column, MARGIN } from './column'

/**
 * Covers the cards while they are loading. The cards stay mounted, to preserve the scroll position.
 */
export const Placeholder = () => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>
    <View style={[column, styles.column]}>
      <Skeleton.TransactionDetail />
    </View>
  </View>
)

const styles = StyleSheet.create({
  cover: { backgroundColor: COLORS.NEUTRAL10 },
  // The skeleton has its own margin.
  column: { flex: 1, paddingHorizontal: MARGIN - SPACING.SPACING_16 },
})
