import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { PartFailure } from '@/components/LoadFailure/PartFailure'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'

interface ListFooterProps {
  /** More rows are on their way. */
  isLoading: boolean
  /** Given when they could not be loaded. */
  onRetry?: () => void
  height: number
}

/** Room under the last row, which the tab bar would cover. */
export const ListFooter = ({ isLoading, onRetry, height }: ListFooterProps) => (
  <>
    {onRetry && !isLoading && <PartFailure onRetry={onRetry} style={styles.footer} />}
    <View style={[styles.footer, { height: normalize(height) }]}>
      {isLoading && <ActivityIndicator color={COLORS.PRIMARY50} />}
    </View>
  </>
)

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingTop: normalize(16) } })
