/*
 * Picks one of three views from the state of the hook: a skeleton while loading, a retry view when
 * loading ended without a value, or the toggle, which passes each change straight to `setValue`.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { RemindToggle } from '@/components/RemindToggle/RemindToggle'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useNotificationStatus } from './useNotificationStatus'

/** Lets the user turn notifications about tutorials or app updates on or off. */
export function NotificationStatusScreen() {
  const { value, setValue, isLoading, load } = useNotificationStatus()

  // Compares with undefined because `false` is a valid setting that needs the toggle. A reload
  // with a known value keeps the toggle visible.
  if (value === undefined) {
    return isLoading ? <Skeleton.SimpleList /> : <LoadFailure onRetry={load} />
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.column}>
      <RemindToggle value={value} onChange={setValue} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE,
    padding: SPACING.SPACING_16,
  },
})
