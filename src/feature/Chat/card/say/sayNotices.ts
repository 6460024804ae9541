/*
 * Builds what is heard of cards that teach, warn, invite or report a change of settings. The
 * functions take a message and the listener's translation and formatting helpers, and return a
 * list of phrases in speaking order. Two of them share formatChange, so a change of jars and a
 * notice about a profile are worded alike. Phrases may be empty, because the list's consumer
 * leaves those out.
 */
import { splitMarked } from '@/components/MixText/splitMarked'
import { CARD_KINDS } from '@/core/constants/cardKinds'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'
import type { BudgetJar } from '@/core/types/jar'
import { category } from '@/core/utils/category'
import { isReminded, jarPairs, toNumber } from '@/feature/Chat/card/Jar/jarPairs'
import {
  nameSender,
  type ProfileChange,
  readChange,
} from '@/feature/Chat/card/Notice/profileChange'
import { exampleOf } from '@/feature/Chat/card/TutorialAddMemo/exampleOf'
import type { Listener, Say } from './Say'

export const sayTutorial: Say<'tutorial'> = ({ payload }, listener) => {
  if (!payload) return []
  const { t, currency } = listener
  // The translation holds its examples in one text, separated by bullets. Blank pieces are
  // dropped, so "• Coffee 5 • Lunch 10" becomes "Coffee 5, Lunch 10" without a leading comma.
  const examples = t(exampleOf(payload, listener), { currency })
    .split('•')
    .flatMap((example) => example.trim() || [])
  return [t(payload.tutorialTitle), t('messagesReply.forExample'), examples.join(', ')]
}

export const sayWarning: Say<'lowBudgetWarning'> = ({ payload }) => [payload?.transactionTitle]

/**
 * Joined without separators, so the sentence has to bring its own spaces.
 */
const formatChange = (change: ProfileChange, t: Listener['t']) =>
  `${nameSender(change, t)}${change.sentence}${change.profileName ?? ''}`

interface JarSetting {
  /** Starts with a space. */
  sentence: TranslationKey
  /**
   * The result is both spoken and compared, so whatever should count as a change has to appear in
   * it.
   */
  getValue: (jar: BudgetJar | undefined, formatAmount: Listener['formatAmount']) => string
}

type JarsCard = 'jarAmounts' | 'jarIncomeSplit' | 'jarWarnings'

const JAR_SETTINGS: Record<JarsCard, JarSetting> = {
  jarAmounts: {
    sentence: 'profileSharing.changeJarBudgetManagement',
    getValue: (jar, formatAmount) => formatAmount(toNumber(jar?.amount)),
  },
  jarIncomeSplit: {
    sentence: 'profileSharing.changeIncomeAutoSplit',
    getValue: (jar) => `${toNumber(jar?.incomeAutoSplitPercent)}%`,
  },
  jarWarnings: {
    sentence: 'profileSharing.changeLowBudgetWarning',
    // Includes the switch, so turning the warning on or off counts as a change even if the
    // threshold stays the same.
    getValue: (jar, formatAmount) =>
      `${formatAmount(toNumber(jar?.lowBudgetThreshold?.amount))} ${isReminded(jar) ? 'ON' : 'OFF'}`,
  },
}

/** Names the member who made the change, and the jars that have changed. */
export const sayJarsChange: Say<JarsCard> = (message, { t, tText, formatAmount }) => {
  const { sentence, getValue } = JAR_SETTINGS[CARD_KINDS[message.type]]
  // Compares the spoken values, so a jar whose two versions read the same is left out.
  const jars = jarPairs(message.payload).flatMap(([before, after]) => {
    const value = getValue(after, formatAmount)
    const name = tText(category(before.type, true).category)
    return value === getValue(before, formatAmount) ? [] : `${name} ${value}`
  })
  const sender = message.senderInfo?.senderProfileName
  return [formatChange({ sender, sentence: t(sentence) }, t), jars.join(', ')]
}

/** Returns the text that the server has written for a notice, without the marks for bold text. */
const getSummaryText = ({ threadSummary = '' }: Pick<MessageOf<'TEXT_MESSAGE'>, 'threadSummary'>) =>
  splitMarked(threadSummary)
    .map(({ text }) => text)
    .join('')

export const sayInvitation: Say<'invitation'> = (message) => [getSummaryText(message)]

export const sayNotice: Say<'profileNotice'> = (message, { t }) => {
  // Falls back to the server's text when no change can be read from the message.
  const change = readChange(message, t)
  return [change ? formatChange(change, t) : getSummaryText(message)]
}

export const sayInviteMember: Say<'inviteMember'> = (_, { t }) => [
  t('profileSharing.inviteRecipient'),
]

export const sayNewVersion: Say<'newAppVersion'> = ({ payload }, { t }) => [
  t('messagesReply.newVersion', { version: payload?.appVersionNotification?.newVersion ?? '' }),
]

export const sayNewFeature: Say<'newTutorial'> = (_, { t }) => [t('messagesReply.newTutorial')]
