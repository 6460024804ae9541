import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { InlineLoadFailure } from '@/components/LoadFailure/InlineLoadFailure'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'

interface ListFooterProps {
  /** Whether more rows are being loaded. */
  isLoading: boolean
  /** Shows an error message with a retry button, because the next rows could not be loaded. */
  onRetry?: () => void
  height: number
}

/**
 * The space below the last row, which keeps the row clear of the tab bar. It also shows whether more rows are
 * loading.
 */
export const ListFooter = ({ isLoading, onRetry, height }: ListFooterProps) => (
  <>
    {onRetry && !isLoading && <InlineLoadFailure onRetry={onRetry} style={styles.footer} />}
    <View style={[styles.footer, { height: normalize(height) }]}>
      {isLoading && <ActivityIndicator color={COLORS.PRIMARY50} />}
    </View>
  </>
)

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingTop: normalize(16) } })
