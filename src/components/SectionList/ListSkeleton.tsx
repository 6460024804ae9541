import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { SPACING } from '@/core/constants/deviceScale'

/** Grey shapes that replace a list while it is loading: a heading and some rows. */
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
