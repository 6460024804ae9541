import { StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface MoreBarsProps {
  side: 'left' | 'right'
  onPress: () => void
}

/** At an edge behind which the chart goes on. A mouse, which cannot swipe, moves it with the button. */
export const MoreBars = ({ side, onPress }: MoreBarsProps) => (
  <View
    pointerEvents="box-none"
    style={[styles.edge, { [side]: 0, backgroundImage: `linear-gradient(to ${side}, ${SHADE})` }]}
  >
    <Iconography
      isShadow
      name={`chevron_${side}`}
      size={normalize(28)}
      iconSize={normalize(16)}
      iconColor={COLORS.NEUTRAL60}
      onPress={onPress}
    />
  </View>
)

const SHADE = `${COLORS.NEUTRAL0}00, ${COLORS.NEUTRAL0}`

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_4,
  },
})
