/*
 * Draws skeleton shapes in two cards, one for the bars and one for the categories, and lets
 * `Columns` place them.
 */
import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { normalize, SPACING } from '@/core/constants'
import { Columns } from './Columns'
import { wideCard } from './card'

/** Shown until the first figures are loaded. */
export const Placeholder = () => (
  <Columns>
    <View key="bars" style={styles.card}>
      <Skeleton.BarChart isFull />
    </View>
    <View key="categories" style={styles.card}>
      <Skeleton.TransactionOverview />
      <Skeleton.Circle width={normalize(150)} />
    </View>
  </Columns>
)

/**
 * The spread comes first, so the properties below it would override equal ones from `wideCard`.
 */
const styles = StyleSheet.create({
  card: {
    ...wideCard,
    alignItems: 'center',
    gap: SPACING.SPACING_24,
    paddingVertical: SPACING.SPACING_32,
  },
})
