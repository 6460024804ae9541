import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SPACING } from '@/core/constants/deviceScale'

/** A placeholder for a heading and its rows while they are loading. */
export const ListSkeleton = ({ rows }: { rows: number }) => (
  <View style={styles.list}>
    <Skeleton.Line />
    {Array.from({ length: rows }, (_, index) => index).map((index) => (
      <Skeleton.TransactionItem key={index} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden', paddingTop: SPACING.SPACING_8 },
})
