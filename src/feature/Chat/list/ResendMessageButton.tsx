import { StyleSheet } from 'react-native'
import { moveFocusAfterRemoval } from '@/components/Chip/moveFocusAfterRemoval'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface ResendMessageButtonProps {
  /** Whether the message is in a thread. The user's messages are aligned to the right there. */
  isInThread?: boolean
  /** Whether a reply in the message's thread has failed. Pressing the button then opens the thread. */
  isReply?: boolean
  onPress: () => void
}

/** A button below a message that could not be sent. Pressing it sends the message again. */
export function ResendMessageButton({
  isInThread = false,
  isReply = false,
  onPress,
}: ResendMessageButtonProps) {
  const { t } = useTranslate()

  const send = () => {
    moveFocusAfterRemoval()
    onPress()
  }

  return (
    <Touchable
      onPress={send}
      style={[styles.row, isInThread && styles.atRight, isReply && styles.belowReplies]}
    >
      <Icon name="restart" size={SPACING.SPACING_14} color={COLORS.DANGER50} />
      <Text type="caption" danger>
        {t(isReply ? 'messagesReply.replyNotSent' : 'messagesReply.notSent')}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.SPACING_4,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_4,
  },
  atRight: { alignSelf: 'flex-end' },
  // Aligned with the number of replies.
  belowReplies: { paddingTop: 0, paddingHorizontal: SPACING.SPACING_12 },
})
