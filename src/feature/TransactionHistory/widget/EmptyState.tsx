import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Beside a tablet's list, as long as no transaction is chosen. */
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

const SIZE = normalize(260)

const styles = StyleSheet.create({
  // A zoomed window leaves little room beside the list: the disc shrinks, and never lies over it.
  pane: { flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    width: SIZE,
    maxWidth: '100%',
    aspectRatio: 1,
    padding: SPACING.SPACING_24,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.NEUTRAL20,
  },
})
