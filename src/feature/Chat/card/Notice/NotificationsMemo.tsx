/*
 * Shows a profile notice as a card that can open its thread. NoticeText prefers the sentence parts
 * from getProfileChange and falls back to the server's threadSummary when there are none. The
 * layout of the text is measured, and the line count feeds back into the card's style.
 */
import { View } from 'react-native'
import { MixText } from '@/components/MixText/MixText'
import { useTranslate } from '@/core/translation/useTranslate'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ThreadCard } from '@/feature/Chat/card/ThreadCard'
import { BUBBLE_STYLE } from '@/feature/Chat/list/messageSizes'
import { useLineCount } from '@/feature/Chat/list/useLineCount'
import { EditMessageText } from './EditMessageText'
import { getProfileChange } from './profileChange'

type NoticeProps = CardProps<'profileNotice'>

function NoticeText({ message }: Pick<NoticeProps, 'message'>) {
  const { t } = useTranslate()
  const change = getProfileChange(message, t)
  if (change) return <EditMessageText {...change} />
  return (
    <MixText type="body1" isBold>
      {message.threadSummary}
    </MixText>
  )
}

/** Shows a notice about a shared profile, such as a new member or a changed name. */
export function NotificationsMemo({ message, thread }: NoticeProps) {
  const { lines, onLayout } = useLineCount('body1')
  // If either flag is set, onPress stays undefined and a press never reaches goToThread.
  const hasThread = !thread.isThread && !thread.isGlobal

  return (
    <ThreadCard
      isFocus={thread.isFocus}
      onPress={hasThread ? () => thread.goToThread() : undefined}
      style={lines === 1 && { borderRadius: BUBBLE_STYLE.borderRadius }}
    >
      <View onLayout={onLayout}>
        <NoticeText message={message} />
      </View>
    </ThreadCard>
  )
}
