import { wordsOf } from '@/chat/sync/wordsOf'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { senderNameOf } from './messageRules'

/** Messages in the language of the app. */
export function useMessageText() {
  const { t, tText } = useTranslate()
  const userName = useAppSelector(getUserInfo)?.profile?.name ?? ''

  const textOf = (message: ChatMessage) => tText(wordsOf(message), { user: userName })

  return {
    textOf,

    /** Stands above a thread until the thread has a summary. */
    titleOf(message: ChatMessage, isGlobal: boolean) {
      const { type, threadSummary } = message
      if (isGlobal) {
        const isInvitation = type === 'ADD_ACCOUNT_PROFILE_PARTNER'
        return (isInvitation && threadSummary) || t('chatProvider.thread')
      }
      const text = [senderNameOf(message), textOf(message)].filter(Boolean).join(' ')
      return threadSummary || text || t('chatProvider.thread')
    },
  }
}
