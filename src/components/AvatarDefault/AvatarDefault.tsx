import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, type ColorKey } from '@/core/constants/colors'
import DeviceScale, { SCALEWIDTH } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

interface AvatarDefaultProps {
  icon?: IconName
  color?: ColorKey
  size?: number
}

/** The animal icon of a profile or member without a picture. */
export function AvatarDefault({
  icon = 'cat',
  color = 'ACCENT1',
  size = SCALEWIDTH(18),
}: AvatarDefaultProps) {
  return (
    <View style={styles.ground}>
      <Icon
        name={icon}
        size={size}
        color={COLORS[color]}
        style={DeviceScale.isAndroid() && styles.raised}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Android draws the icon slightly too low.
  raised: { top: -1 },
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.NEUTRAL0 },
})
