import { type ComponentType, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BUBBLE_STYLE } from '@/chat/conversation/messageSizes'
import { MixText } from '@/components/MixText/MixText'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { deepEqual } from '@/core/utils/deepEqual'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { cards } from '@/feature/Chat/card/cards'
import type { ChatPlace } from './ChatPlace'

interface MessageProps {
  message: ChatMessage
  isOldMessage: boolean
  isFocus: boolean
  place: ChatPlace
}

type Card = ComponentType<{ message: ChatMessage; thread: CardThread }>

function Message({ message, isOldMessage, isFocus, place }: MessageProps) {
  const { tText } = useTranslate()
  const isOwn = typeof message.user.avatar === 'string'
  const Card = (!isOwn && message.type && (cards[message.type] as Card | null)) || undefined
  const { openThread, ...shared } = place

  return (
    <View style={styles.message}>
      {message.text !== '' && (
        <View style={[BUBBLE_STYLE, styles.bubble, isOwn && place.isThread && styles.own]}>
          <MixText type="body1" isBold>
            {tText(message.text)}
          </MixText>
        </View>
      )}
      {Card && (
        <Card
          message={message}
          thread={{
            ...shared,
            isOldMessage,
            isFocus,
            goToThread: (...opening) => openThread(message, ...opening),
          }}
        />
      )}
    </View>
  )
}

/** One message with its card: drawn again only when something of it has changed. */
export const MessageMemo = memo(Message, deepEqual)

const styles = StyleSheet.create({
  message: { marginHorizontal: SPACING.SPACING_12, marginBottom: SPACING.SPACING_8 },
  bubble: { backgroundColor: COLORS.NEUTRAL0 },
  own: { alignSelf: 'flex-end', backgroundColor: COLORS.PRIMARY50 },
})
