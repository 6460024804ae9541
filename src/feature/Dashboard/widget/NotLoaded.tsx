import { StyleSheet } from 'react-native'
import { PartFailure } from '@/components/LoadFailure/PartFailure'
import { SPACING } from '@/core/constants'
import { retryFailed } from '@/data/dashboard/retryFailed'

/** Replaces a section that could not be loaded. Retrying reloads all failed sections. */
export const NotLoaded = () => <PartFailure onRetry={retryFailed} style={styles.center} />

const styles = StyleSheet.create({
  center: { flexGrow: 1, justifyContent: 'center', paddingVertical: SPACING.SPACING_24 },
})
