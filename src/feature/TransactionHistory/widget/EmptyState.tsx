import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Shown beside a tablet's list while no transaction is selected. */
export function EmptyState() {
  const { t } = useTranslate()

  return (
    <View style={styles.pane}>
      <View style={styles.circle}>
        <Icon name="union" size={normalize(80)} color={COLORS.NEUTRAL50} />
        <Text type="body2" centered color={COLORS.NEUTRAL50}>
          {t('transactionHistory.empty')}
        </Text>
      </View>
    </View>
  )
}

const CIRCLE_SIZE = normalize(260)

const styles = StyleSheet.create({
  // In a zoomed window, the circle shrinks instead of covering the list.
  pane: { flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    width: CIRCLE_SIZE,
    maxWidth: '100%',
    aspectRatio: 1,
    padding: SPACING.SPACING_24,
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: COLORS.NEUTRAL20,
  },
})
