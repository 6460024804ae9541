import { Pressable, StyleSheet, View } from 'react-native'
import { MixText } from '@/components/MixText/MixText'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { hasReplies, isQuiet, senderNameOf } from './messageRules'
import { BUBBLE_STYLE, MESSAGE } from './messageSizes'
import { useLineCount } from './useLineCount'
import { useMessageText } from './useMessageText'

interface BubbleProps {
  message: ChatMessage
  isThread: boolean
  isFocus: boolean
  /** A card or transactions join it below. */
  isJoined: boolean
  onPress: () => void
}

/** What a message says. In the main chat a press on it opens its thread. */
export function Bubble({ message, isThread, isFocus, isJoined, onPress }: BubbleProps) {
  const { textOf } = useMessageText()
  const { lines, onLayout } = useLineCount('body1')
  const text = textOf(message)
  if (!text) return null

  const summary = isThread ? undefined : message.threadSummary
  const senderName = summary ? '' : senderNameOf(message)
  const isOwn = isThread && !isFromAssistant(message)

  const words = (
    <Text type="body1" onLayout={onLayout}>
      {senderName !== '' && (
        <Text type="body1" bold>
          {`${senderName} `}
        </Text>
      )}
      <MixText type="body1" isBold>
        {summary || text}
      </MixText>
    </Text>
  )
  const look = [
    BUBBLE_STYLE,
    styles.bubble,
    lines > 1 && styles.severalLines,
    isJoined && styles.joined,
    !isThread && hasReplies(message) && !isQuiet(message) && styles.withReplies,
    isOwn && styles.own,
    isFocus && styles.focused,
    isFocus && isJoined && styles.focusedAbove,
  ]

  // The button below the message leads to the thread as well: keys need only one of them.
  return isThread ? (
    <View style={look}>{words}</View>
  ) : (
    <Pressable tabIndex={-1} onPress={onPress} style={look}>
      {words}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bubble: { justifyContent: 'center', maxWidth: '100%', backgroundColor: COLORS.NEUTRAL0 },
  severalLines: { borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION },
  joined: {
    alignSelf: 'stretch',
    borderRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  withReplies: { minWidth: 15 * MESSAGE.CHAT_SPACING },
  // A long one leaves room at the side of the assistant: it is seen whose it is.
  own: { alignSelf: 'flex-end', maxWidth: '88%', backgroundColor: COLORS.PRIMARY50 },
  // Within the bubble's own edge: nothing moves when the frame comes or goes.
  focused: {
    paddingHorizontal: BUBBLE_STYLE.paddingHorizontal - MESSAGE.BORDER_WIDTH,
    paddingVertical: BUBBLE_STYLE.paddingVertical - MESSAGE.BORDER_WIDTH,
    borderWidth: MESSAGE.BORDER_WIDTH,
    borderColor: COLORS.PRIMARY80,
    backgroundColor: COLORS.PRIMARY10,
  },
  /** One frame goes around the message and its transactions. */
  focusedAbove: { borderBottomWidth: 0, paddingBottom: BUBBLE_STYLE.paddingVertical },
})
