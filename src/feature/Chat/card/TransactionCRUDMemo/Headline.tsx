import { Pressable, StyleSheet } from 'react-native'
import { BUBBLE_STYLE, MESSAGE } from '@/chat/conversation/messageSizes'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'

interface HeadlineProps {
  text: string
  /** Another member has made the change. */
  name?: string | null
  isFocus: boolean
  onPress: () => void
}

/** What has happened to a transaction. In the main chat a press on it opens its thread. */
export const Headline = ({ text, name, isFocus, onPress }: HeadlineProps) => (
  <Pressable tabIndex={-1} onPress={onPress} style={[styles.bubble, isFocus && styles.focused]}>
    <Text type="body1">
      {name && (
        <Text type="body1" bold>
          {`${name} `}
        </Text>
      )}
      {text}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  bubble: {
    ...BUBBLE_STYLE,
    justifyContent: 'center',
    alignSelf: 'stretch',
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: COLORS.NEUTRAL0,
  },
  focused: { backgroundColor: COLORS.PRIMARY10 },
})
