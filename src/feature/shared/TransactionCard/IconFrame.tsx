/*
 * Draws a category icon centred in a bordered square, the mark at the left of a transaction row.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, normalize, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'

interface IconFrameProps {
  /** Undefined for an unknown category. */
  name?: IconName
  /**
   * Colours only the icon. The border and the background stay the same, also for a deleted
   * transaction.
   */
  color: string
}

/**
 * Without a name the empty frame is still drawn, so the texts beside it stay aligned with those of
 * other rows.
 */
export const IconFrame = ({ name, color }: IconFrameProps) => (
  <View style={styles.frame}>
    {name && <Icon name={name} size={normalize(24)} color={color} />}
  </View>
)

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(40),
    height: normalize(40),
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
