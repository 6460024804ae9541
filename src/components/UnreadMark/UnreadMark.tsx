import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'

/** A red bell at the corner of a profile's picture. It marks unread messages. */
export const UnreadMark = () => (
  <View style={styles.mark}>
    <Icon name="notification" size={normalize(10)} color={COLORS.NEUTRAL0} />
  </View>
)

const SIZE = normalize(16)

const styles = StyleSheet.create({
  mark: {
    // The wheel of pictures below must stay scrollable.
    pointerEvents: 'none',
    position: 'absolute',
    top: -SPACING.SPACING_4,
    right: -SPACING.SPACING_4,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.DANGER50,
  },
})
