import { StyleSheet } from 'react-native'
import { InlineLoadFailure } from '@/components/LoadFailure/InlineLoadFailure'
import { SPACING } from '@/core/constants'
import { retryFailedQueries } from '@/data/dashboard/retryFailedQueries'

/** Replaces a section that could not be loaded. Retrying reloads all failed sections. */
export const SectionLoadFailure = () => (
  <InlineLoadFailure onRetry={retryFailedQueries} style={styles.center} />
)

const styles = StyleSheet.create({
  center: { flexGrow: 1, justifyContent: 'center', paddingVertical: SPACING.SPACING_24 },
})
