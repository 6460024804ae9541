import { View } from 'react-native'
import { MixText } from '@/components/MixText/MixText'
import { useTranslate } from '@/core/translation/useTranslate'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ThreadBox } from '@/feature/Chat/card/ThreadBox'
import { BUBBLE_STYLE } from '@/feature/Chat/list/messageSizes'
import { useLineCount } from '@/feature/Chat/list/useLineCount'
import { EditMessageText } from './EditMessageText'

const CHANGES = {
  EDIT_PROFILE_NAME: 'profileSharing.changeProfileName',
  EDIT_PROFILE_CURRENCY: 'profileSharing.changeProfileCurrency',
} as const

type NoticeProps = CardProps<'TEXT_MESSAGE'>

function NoticeText({ message }: Pick<NoticeProps, 'message'>) {
  const { t } = useTranslate()
  const { payload, senderInfo, threadSummary } = message
  const { messageType, oldValue, newValue, profileName } = payload ?? {}
  const sender = senderInfo?.senderProfileName || payload?.sender

  switch (messageType) {
    case 'EDIT_PROFILE_NAME':
    case 'EDIT_PROFILE_CURRENCY':
      return (
        <EditMessageText
          sender={sender}
          sentence={t(CHANGES[messageType])}
          oldValue={oldValue}
          lastSentence="profileSharing.toChange"
          newValue={newValue}
        />
      )
    case 'EDIT_PROFILE_AVATAR':
      return (
        <EditMessageText
          sender={sender}
          sentence={t('profileSharing.changeProfileAvatar')}
          profileName={profileName}
        />
      )
    default:
      // Who has come, declined, left or been removed: a sentence of the server's.
      return (
        <MixText type="body1" isBold>
          {threadSummary}
        </MixText>
      )
  }
}

/** Something that has happened in a shared profile. */
export function NotificationsMemo({ message, thread }: NoticeProps) {
  const { lines, onLayout } = useLineCount('body1')
  const hasThread = !thread.isThread && !thread.isGlobal

  return (
    <ThreadBox
      isFocus={thread.isFocus}
      onPress={hasThread ? () => thread.goToThread() : undefined}
      style={lines === 1 && { borderRadius: BUBBLE_STYLE.borderRadius }}
    >
      <View onLayout={onLayout}>
        <NoticeText message={message} />
      </View>
    </ThreadBox>
  )
}
