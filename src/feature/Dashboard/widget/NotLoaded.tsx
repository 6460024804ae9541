import { StyleSheet } from 'react-native'
import { PartFailure } from '@/components/LoadFailure/PartFailure'
import { SPACING } from '@/core/constants'
import { retryFailed } from '@/data/dashboard/retryFailed'

/** Stands in the place of figures that could not be loaded. Another try is one for all of home. */
export const NotLoaded = () => <PartFailure onRetry={retryFailed} style={styles.center} />

const styles = StyleSheet.create({
  center: { flexGrow: 1, justifyContent: 'center', paddingVertical: SPACING.SPACING_24 },
})
