import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS, SPACING } from '@/core/constants'
import { columnStyle, SIDE_MARGIN } from './columnStyle'

/**
 * Placeholder that covers the cards while they are loading. The cards stay mounted, to keep the
 * scroll position.
 */
export const DetailSkeleton = () => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>
    <View style={[columnStyle, styles.column]}>
      <Skeleton.TransactionDetail />
    </View>
  </View>
)

const styles = StyleSheet.create({
  cover: { backgroundColor: COLORS.NEUTRAL10 },
  // The skeleton has its own margin.
  column: { flex: 1, paddingHorizontal: SIDE_MARGIN - SPACING.SPACING_16 },
})
