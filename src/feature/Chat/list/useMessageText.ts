import { translateSaid } from '@/chat/sync/translateSaid'
import { wordsOf } from '@/chat/sync/wordsOf'
import { splitMarked } from '@/components/MixText/splitMarked'
import type { MessageType } from '@/core/constants/messageTypes'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { senderNameOf } from './messageRules'

/** What cards say that bring no words of their own. */
const CARD_TEXTS: { [Type in MessageType]?: TranslationKey } = {
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: 'profileSharing.jarsBudget',
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: 'profileSharing.incomeAutoSplitSetting',
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: 'profileSharing.lowBudgetWarning',
  INVITE_MEMBER: 'profileSharing.inviteRecipient',
  APP_VERSION_UPGRADE_NOTIFICATION: 'update.updateRequired',
  NEW_FEATURE_TUTORIAL_NOTIFICATION: 'messagesReply.newTutorial',
}

/** The headline of a card that has no text above it. */
function headlineOf({ type, payload, threadSummary = '' }: ChatMessage): string {
  const { chatLabel, tutorialTitle, transactionTitle } = (payload ?? {}) as Headlines
  const headline = chatLabel || tutorialTitle || transactionTitle || (type && CARD_TEXTS[type])
  return (
    headline ||
    splitMarked(threadSummary)
      .map(({ text }) => text)
      .join('')
  )
}

type Headlines = Partial<Record<'chatLabel' | 'tutorialTitle' | 'transactionTitle', string>>

/** Messages in the language of the app. */
export function useMessageText() {
  const { t, tText } = useTranslate()
  const userName = useAppSelector(getUserInfo)?.profile?.name ?? ''

  const textOf = (message: ChatMessage) => translateSaid(wordsOf(message), tText, userName)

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
