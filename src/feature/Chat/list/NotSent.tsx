import { StyleSheet } from 'react-native'
import { passFocusOn } from '@/components/Chip/passFocusOn'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface NotSentProps {
  /** There the user's own messages stand at the right. */
  isInThread?: boolean
  /** It is a reply in the message's thread, to which the press leads. */
  isReply?: boolean
  onPress: () => void
}

/** Below a message that the server does not have: a press sends it again. */
export function NotSent({ isInThread = false, isReply = false, onPress }: NotSentProps) {
  const { t } = useTranslate()

  const send = () => {
    passFocusOn()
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
  // In line with how many there are.
  belowReplies: { paddingTop: 0, paddingHorizontal: SPACING.SPACING_12 },
})
