import { useTranslate } from '@/core/translation/useTranslate'
import { useReplaceChat } from '@/feature/Chat/card/useReplaceChat'
import { NoticeCard } from './NoticeCard'

/** Suggests inviting members to a user who wants to send money but is alone in the group. */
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
