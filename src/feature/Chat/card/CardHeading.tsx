import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { BUBBLE_STYLE, MESSAGE } from '@/feature/Chat/list/messageSizes'

interface CardHeadingProps {
  text: string
  /** Whether the card follows directly below. The bottom corners are then not rounded. */
  isJoined?: boolean
}

/** Shows a text above a card, as if the assistant had written it. */
export const CardHeading = ({ text, isJoined = false }: CardHeadingProps) => (
  <View style={[BUBBLE_STYLE, styles.bubble, isJoined && styles.joined]}>
    <Text type="body1">{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  bubble: { justifyContent: 'center', maxWidth: '100%', backgroundColor: COLORS.NEUTRAL0 },
  joined: {
    alignSelf: 'stretch',
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
})
