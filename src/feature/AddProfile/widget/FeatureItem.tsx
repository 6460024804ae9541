/*
 * Draws one line of a card's feature list: a check mark on a coloured disc, then the text.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface FeatureItemProps {
  item: string
  /**
   * Fills the disc behind the check mark, which itself stays NEUTRAL0.
   */
  color: string
}

export function FeatureItem({ item, color }: FeatureItemProps) {
  return (
    <View style={styles.row}>
      <View style={[styles.tick, { backgroundColor: color }]}>
        <Icon name="check" size={SPACING.SPACING_12} color={COLORS.NEUTRAL0} />
      </View>
      <Text type="body2" style={styles.text}>
        {item}
      </Text>
    </View>
  )
}

/**
 * The row aligns to the top, so the disc stays beside the first line when a long text wraps within
 * the remaining width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.SPACING_8,
  },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SPACING.SPACING_18,
    height: SPACING.SPACING_18,
    marginTop: SPACING.SPACING_4,
    borderRadius: SPACING.SPACING_18,
  },
  text: { flex: 1 },
})
