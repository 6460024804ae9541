import { translateSaid } from '@/chat/sync/translateSaid'
import { wordsOf } from '@/chat/sync/wordsOf'
import { splitMarked } from '@/components/MixText/splitMarked'
import type { MessageType } from '@/core/constants/messageTypes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { LabelKey, TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { tellOf } from '@/feature/Chat/card/TransactionCRUDMemo/whatChanged'
import { isTransactionResult, senderNameOf } from './messageRules'

type Texts = Partial<Record<string, TranslationKey>>

/** What cards say that bring no words of their own. */
const CARD_TEXTS: Texts = {
  INVITE_MEMBER: 'profileSharing.inviteRecipient',
  APP_VERSION_UPGRADE_NOTIFICATION: 'update.updateRequired',
  NEW_FEATURE_TUTORIAL_NOTIFICATION: 'messagesReply.newTutorial',
}

/** What they say of a member who has changed something of the profile, after the name. */
const CHANGES: Texts = {
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: 'profileSharing.changeJarBudgetManagement',
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: 'profileSharing.changeIncomeAutoSplit',
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: 'profileSharing.changeLowBudgetWarning',
  EDIT_PROFILE_NAME: 'profileSharing.changeProfileName',
  EDIT_PROFILE_CURRENCY: 'profileSharing.changeProfileCurrency',
  EDIT_PROFILE_AVATAR: 'profileSharing.changeProfileAvatar',
}

interface Headlines {
  messageType?: MessageType
  chatLabel?: LabelKey
  tutorialTitle?: string
  transactionTitle?: string
  oldValue?: unknown
  newValue?: unknown
  profileName?: string | null
}

/** Messages in the language of the app. */
export function useMessageText() {
  const { t, tText } = useTranslate()
  const userName = useAppSelector(getUserInfo)?.profile?.name ?? ''
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType

  const textOf = (message: ChatMessage) => translateSaid(wordsOf(message), tText, userName)

  /** The headline of a card that has no text above it. */
  function headlineOf(message: ChatMessage): string {
    const { type = '', threadSummary = '', senderInfo } = message
    const payload = (message.payload ?? {}) as Headlines
    const { oldValue, newValue } = payload
    const change = CHANGES[payload.messageType ?? type] ?? CHANGES[type]
    if (change) {
      const name = tText(senderInfo?.senderProfileName ?? '')
      // A picture's address says nothing, and jars are no text.
      const isText = payload.messageType !== 'EDIT_PROFILE_AVATAR' && typeof oldValue === 'string'
      const values = isText
        ? `"${oldValue}"${t('profileSharing.toChange')}"${newValue}"`
        : (payload.profileName ?? '')
      return `${name}${t(change)}${values}`
    }
    if (isTransactionResult(message)) {
      const [before, after] = [oldValue, newValue].map((value) => (value as Transaction[])?.[0])
      const isOther = senderNameOf(message) !== ''
      return t(tellOf({ before, after }, { ...payload, profileType, isOther }).headline)
    }
    const { chatLabel, tutorialTitle, transactionTitle } = payload
    const headline = chatLabel || tutorialTitle || transactionTitle || CARD_TEXTS[type]
    if (headline) return tText(headline)
    return splitMarked(threadSummary)
      .map(({ text }) => text)
      .join('')
  }

  return {
    textOf,

    /** What somebody hears who does not see the message. */
    spokenTextOf: (message: ChatMessage) =>
      [senderNameOf(message), textOf(message) || headlineOf(message)].join(' ').trim(),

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
