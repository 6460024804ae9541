import { StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface MoreAsideProps {
  side: 'left' | 'right'
  /** What lies behind the row, into which it fades. */
  color: string
  /** Who moves by keys gets to what lies there without the button. */
  isForMouse: boolean
  onPress: () => void
}

/** At an edge behind which a row goes on. */
export const MoreAside = ({ side, color, isForMouse, onPress }: MoreAsideProps) => (
  <View
    aria-hidden={isForMouse}
    pointerEvents="box-none"
    style={[
      styles.edge,
      { [side]: 0, backgroundImage: `linear-gradient(to ${side}, ${color}00, ${color})` },
    ]}
  >
    <Iconography
      isShadow
      isForMouse={isForMouse}
      name={`chevron_${side}`}
      size={normalize(28)}
      iconSize={normalize(16)}
      iconColor={COLORS.NEUTRAL60}
      onPress={onPress}
    />
  </View>
)

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACING_4,
  },
})
