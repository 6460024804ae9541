import { StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

interface ScrollEdgeButtonProps {
  side: 'left' | 'right'
  /** The background colour of the row. The items fade into it at the edge. */
  color: string
  /** Hides the button from the keyboard and screen readers, which do not need it to reach the items. */
  isMouseOnly: boolean
  onPress: () => void
}

/** A button that scrolls a row to the left or right. The items fade out below it. */
export const ScrollEdgeButton = ({ side, color, isMouseOnly, onPress }: ScrollEdgeButtonProps) => (
  <View
    aria-hidden={isMouseOnly}
    pointerEvents="box-none"
    style={[
      styles.edge,
      { [side]: 0, backgroundImage: `linear-gradient(to ${side}, ${color}00, ${color})` },
    ]}
  >
    <Iconography
      isShadow
      isMouseOnly={isMouseOnly}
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
