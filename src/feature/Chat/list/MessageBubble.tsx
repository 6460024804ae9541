import { Pressable, StyleSheet, View } from 'react-native'
import { MixText } from '@/components/MixText/MixText'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { getSenderName, hasReplies, isWithoutQuickReplies } from './messageRules'
import { BUBBLE_STYLE, MESSAGE } from './messageSizes'
import { useLineCount } from './useLineCount'
import { useMessageText } from './useMessageText'

interface MessageBubbleProps {
  message: ChatMessage
  isThread: boolean
  isFocus: boolean
  /**
   * Whether a card or a transaction follows directly below. The bottom corners are then not
   * rounded.
   */
  isJoined: boolean
  onPress: () => void
}

/** Shows the text of a message. In the main chat, pressing it opens the thread. */
export function MessageBubble({
  message,
  isThread,
  isFocus,
  isJoined,
  onPress,
}: MessageBubbleProps) {
  const { getText } = useMessageText()
  const { lines, onLayout } = useLineCount('body1')
  const text = getText(message)
  if (!text) return null

  const summary = isThread ? undefined : message.threadSummary
  const senderName = summary ? '' : getSenderName(message)
  const isOwn = isThread && !isFromAssistant(message)

  const messageText = (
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
  const bubbleStyle = [
    BUBBLE_STYLE,
    styles.bubble,
    lines > 1 && styles.severalLines,
    isJoined && styles.joined,
    !isThread && hasReplies(message) && !isWithoutQuickReplies(message) && styles.withReplies,
    isOwn && styles.own,
    isFocus && styles.focused,
    isFocus && isJoined && styles.focusedAbove,
  ]

  // The button below the message also opens the thread, so the keyboard can skip the bubble.
  return isThread ? (
    <View style={bubbleStyle}>{messageText}</View>
  ) : (
    <Pressable tabIndex={-1} onPress={onPress} style={bubbleStyle}>
      {messageText}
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
  // Leave space on the left, so that long messages are recognisable as the user's own.
  own: { alignSelf: 'flex-end', maxWidth: '88%', backgroundColor: COLORS.PRIMARY50 },
  // Reduce the padding by the width of the border, so that nothing moves when the border appears.
  focused: {
    paddingHorizontal: BUBBLE_STYLE.paddingHorizontal - MESSAGE.BORDER_WIDTH,
    paddingVertical: BUBBLE_STYLE.paddingVertical - MESSAGE.BORDER_WIDTH,
    borderWidth: MESSAGE.BORDER_WIDTH,
    borderColor: COLORS.PRIMARY80,
    backgroundColor: COLORS.PRIMARY10,
  },
  /** The transactions below the text continue its border. */
  focusedAbove: { borderBottomWidth: 0, paddingBottom: BUBBLE_STYLE.paddingVertical },
})
