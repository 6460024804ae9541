import { navigate } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'
import { NoticeCard } from './NoticeCard'

/** Suggests inviting members to a user who wants to send money but is alone in the group. */
export function InviteMemberMemo() {
  const { t } = useTranslate()
  const openFromChat = useOpenScreenFromChat()

  return (
    <NoticeCard
      text={t('profileSharing.inviteRecipient')}
      label={t('profileSharing.inviteNow')}
      textType="label"
      onPress={() => openFromChat(() => navigate('PROFILE_SHARING', { isChat: true }), 250)}
    />
  )
}
