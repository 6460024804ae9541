/*
 * Renders a pressable card with a title row above a small status badge. The badge keeps its place
 * while `statusLabel` is undefined and gets its background once the label arrives, so the card
 * doesn't jump.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'

interface NotificationItemProps {
  label: string
  description: string
  /** The current setting. Undefined while loading. */
  statusLabel?: string
  /**
   * Without a label this has no visible effect, because there is no text to color and the
   * background is left out.
   */
  isStatusOff: boolean
  onPress: () => void
}

/** Card with a type of notification and its current setting. */
export function NotificationItem({
  label,
  description,
  statusLabel,
  isStatusOff,
  onPress,
}: NotificationItemProps) {
  // Applied below only when there is a label. Otherwise a card that is still loading would show an
  // empty badge in one of the two colors. React Native skips the `false` that takes its place in
  // the style array.
  const statusStyle = isStatusOff ? styles.off : styles.on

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
      <View style={[styles.status, statusLabel !== undefined && statusStyle]}>
        <Text type="body3" color={isStatusOff ? COLORS.NEUTRAL50 : COLORS.NEUTRAL100}>
          {statusLabel}
        </Text>
      </View>
    </Touchable>
  )
}

/**
 * The radius of `status` is half its minimum height, 14 of 28, which gives a label of one line
 * round ends. `texts` takes the remaining width, so the arrow stays at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  texts: { flex: 1, gap: SPACING.SPACING_4 },
  /** Reserves space for the status while it is loading. */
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
