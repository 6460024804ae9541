import { getMessageText } from '@/chat/sync/getMessageText'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { getSenderName } from './messageRules'

/** Returns functions that translate the texts and titles of messages. */
export function useMessageText() {
  const { t, tText } = useTranslate()
  const userName = useAppSelector(getUserInfo)?.profile?.name ?? ''

  const getText = (message: ChatMessage) => tText(getMessageText(message), { user: userName })

  return {
    getText,

    /** Returns the title that a thread has until the server has summarised it. */
    getTitle(message: ChatMessage, isGlobal: boolean) {
      const { type, threadSummary } = message
      if (isGlobal) {
        const isInvitation = type === 'ADD_ACCOUNT_PROFILE_PARTNER'
        return (isInvitation && threadSummary) || t('chatProvider.thread')
      }
      const text = [getSenderName(message), getText(message)].filter(Boolean).join(' ')
      return threadSummary || text || t('chatProvider.thread')
    },
  }
}
