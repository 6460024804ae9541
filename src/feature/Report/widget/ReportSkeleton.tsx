/*
 * Mirrors the layout of `Overview`: the same container, the same two keys and the same order, so
 * the skeletons stand where the real cards will appear.
 */
import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { normalize, SPACING } from '@/core/constants'
import { CardColumns } from './CardColumns'
import { wideCardStyle } from './cardStyles'

/** Placeholder while the first report is loading. */
export const ReportSkeleton = () => (
  <CardColumns>
    <View key="bars" style={styles.card}>
      <Skeleton.BarChart isFull />
    </View>
    <View key="categories" style={styles.card}>
      <Skeleton.TransactionOverview />
      <Skeleton.Circle width={normalize(150)} />
    </View>
  </CardColumns>
)

/**
 * Starts from the shared card style, so the background and, on a tablet, the corners match the
 * loaded cards.
 */
const styles = StyleSheet.create({
  card: {
    ...wideCardStyle,
    alignItems: 'center',
    gap: SPACING.SPACING_24,
    paddingVertical: SPACING.SPACING_32,
  },
})
