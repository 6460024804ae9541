import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, type ColorKey } from '@/core/constants/colors'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

export interface AvatarDefaultProps {
  icon?: IconName
  color?: ColorKey
  size?: number
}

/** The animal that stands for who has no picture. */
export function AvatarDefault({
  icon = 'cat',
  color = 'ACCENT1',
  size = SCALEWIDTH(18),
}: AvatarDefaultProps) {
  return (
    <View style={styles.ground}>
      <Icon name={icon} size={size} color={COLORS[color]} />
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.NEUTRAL0 },
})
