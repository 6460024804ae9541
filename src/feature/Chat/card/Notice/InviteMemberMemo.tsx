import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { useLeaveChat } from '@/feature/Chat/card/useLeaveChat'
import { NoticeCard } from './NoticeCard'

/** Whoever is alone in a group can send no money, but invite others. */
export function InviteMemberMemo() {
  const { t } = useTranslate()
  const leaveChat = useLeaveChat()

  return (
    <NoticeCard
      text={t('profileSharing.inviteRecipient')}
      label={t('profileSharing.inviteNow')}
      textType="label"
      onPress={() =>
        leaveChat(() => navigate(MAIN_BOTTOM_TAB_ROUTE.PROFILE_SHARING, { isChat: true }), 250)
      }
    />
  )
}
