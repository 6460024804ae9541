import { useTranslate } from '@/core/translation/useTranslate'
import { openAppInStore } from '@/data/support/openAppInStore'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { NoticeCard } from './NoticeCard'

/** Announces a new version of the app, with a link to the store. */
export function NewAppVersionMemo({ message }: CardProps<'newAppVersion'>) {
  const { t } = useTranslate()
  const version = message.payload?.appVersionNotification?.newVersion ?? ''

  return (
    <NoticeCard
      text={t('messagesReply.newVersion', { version })}
      label={t('messagesReply.tryItNow')}
      onPress={openAppInStore}
    />
  )
}
