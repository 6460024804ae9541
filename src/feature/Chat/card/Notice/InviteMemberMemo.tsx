import { useTranslate } from '@/core/translation/useTranslate'
import { useReplaceChat } from '@/feature/Chat/card/useReplaceChat'
import { NoticeCard } from './NoticeCard'

/** Whoever is alone in a group can send no money, but invite others. */
export function InviteMemberMemo() {
  const { t } = useTranslate()
  const replaceChat = useReplaceChat()

  return (
    <NoticeCard
      text={t('profileSharing.inviteRecipient')}
      label={t('profileSharing.inviteNow')}
      textType="label"
      onPress={() => replaceChat('PROFILE_SHARING', 250)}
    />
  )
}
