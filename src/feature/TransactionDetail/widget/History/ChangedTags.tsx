import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { SPACING } from '@/core/constants'
import type { EditDetail } from '@/core/types/transaction'

/** The tags that were there, and behind them those that came. */
export function ChangedTags({ change }: { change: NonNullable<EditDetail['tags']> }) {
  const added = change.added ?? []
  const removed = change.removed ?? []
  const kept = (change.before ?? []).filter((tag) => !added.includes(tag))

  const lookOf = (tag: string) => {
    if (added.includes(tag)) return 'added'
    return removed.includes(tag) ? 'removed' : 'dark'
  }

  return (
    <View style={styles.chips}>
      {[...kept, ...added].map((tag) => (
        <Chip
          key={tag}
          icon="tags"
          label={tag}
          look={lookOf(tag)}
          lineThrough={removed.includes(tag)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
})
