import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'

interface NotificationItemProps {
  label: string
  description: string
  /** What is chosen; missing until that is known. */
  statusLabel?: string
  isStatusOff: boolean
  onPress: () => void
}

/** One kind of notification, and what is chosen for it. */
export function NotificationItem({
  label,
  description,
  statusLabel,
  isStatusOff,
  onPress,
}: NotificationItemProps) {
  const look = isStatusOff ? styles.off : styles.on

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text type="h5">{label}</Text>
          <Text type="caption" color={COLORS.NEUTRAL60}>
            {description}
          </Text>
        </View>
        <Icon name="chevron_right" size={SPACING.SPACING_20} color={COLORS.NEUTRAL40} />
      </View>
      <View style={[styles.status, statusLabel !== undefined && look]}>
        <Text type="body3" color={isStatusOff ? COLORS.NEUTRAL50 : COLORS.NEUTRAL100}>
          {statusLabel}
        </Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  texts: { flex: 1, gap: SPACING.SPACING_4 },
  /** Keeps its place while nothing is known yet. */
  status: {
    alignSelf: 'flex-start',
    minHeight: normalize(28),
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_12,
    borderRadius: normalize(14),
  },
  on: { backgroundColor: COLORS.PRIMARY20 },
  off: { backgroundColor: COLORS.NEUTRAL10 },
})
