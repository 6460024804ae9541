/*
 * Merges the old tags and the added ones into a single wrapping list of chips, where the look of a
 * chip tells what happened to its tag.
 */
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { SPACING } from '@/core/constants'
import type { EditDetail } from '@/core/types/transaction'

/** Shows the tags of a transaction. Removed tags are crossed out, and added tags come last. */
export function ChangedTags({ change }: { change: NonNullable<EditDetail['tags']> }) {
  const added = change.added ?? []
  const removed = change.removed ?? []
  // Leaves out tags that are also in `added`, since a repeated tag would give two chips the same
  // key. With a, b before and b, c added, the list is a, b, c.
  const existing = (change.before ?? []).filter((tag) => !added.includes(tag))

  const getChipLook = (tag: string) => {
    if (added.includes(tag)) return 'added'
    return removed.includes(tag) ? 'removed' : 'dark'
  }

  return (
    <View style={styles.chips}>
      {[...existing, ...added].map((tag) => (
        <Chip
          key={tag}
          icon="tags"
          label={tag}
          look={getChipLook(tag)}
          lineThrough={removed.includes(tag)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
})
