import { translateSaid } from '@/chat/sync/translateSaid'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { senderNameOf } from './messageRules'

/** What a member reads who has left the profile stands in the payload. */
const saidIn = (message: ChatMessage) =>
  (message.type === 'USER_PROFILE_DEACTIVATED' && message.payload?.chatLabel) || message.text

/** The headline of a card that has no text above it. */
function headlineOf({ payload }: ChatMessage): string {
  const { chatLabel, tutorialTitle, transactionTitle } = (payload ?? {}) as Headlines
  return chatLabel || tutorialTitle || transactionTitle || ''
}

type Headlines = Partial<Record<'chatLabel' | 'tutorialTitle' | 'transactionTitle', string>>

/** Messages in the language of the app. */
export function useMessageText() {
  const { t, tText } = useTranslate()
  const userName = useAppSelector(getUserInfo)?.profile?.name ?? ''

  const textOf = (message: ChatMessage) => translateSaid(saidIn(message), tText, userName)

  return {
    textOf,

    /** What somebody hears who does not see the message. */
    spokenTextOf: (message: ChatMessage) =>
      [senderNameOf(message), textOf(message) || tText(headlineOf(message))].join(' ').trim(),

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
