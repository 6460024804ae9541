import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SPACING } from '@/core/constants'

interface QuickPinItemLoadingProps {
  numberOfSkeleton?: number
  /** The number of tiles per row. */
  columns?: number
  tileHeight?: number
}

/** Placeholders for tiles that are loading. */
export const QuickPinItemLoading = ({
  numberOfSkeleton = 4,
  columns = 4,
  tileHeight,
}: QuickPinItemLoadingProps) => (
  <View style={styles.row}>
    {Array.from({ length: numberOfSkeleton }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders never change their order
      <View key={index} style={[styles.tile, { width: `${100 / columns}%`, height: tileHeight }]}>
        <Skeleton.QuickPins />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { alignItems: 'center', paddingVertical: SPACING.SPACING_8 },
})
