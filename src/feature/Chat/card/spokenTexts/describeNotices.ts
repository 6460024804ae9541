/*
 * Builds the texts that screen readers announce for tutorials, budget warnings, jar settings,
 * invitations and app news. The card definitions refer to these functions by kind, and call them
 * with a message and a context that supplies translation and money formatting. Changes made by
 * members pass through formatChange, while notices that cannot be broken down use the server's own
 * summary. The order of the returned texts is the order in which they are announced.
 */
import { splitMarkedText } from '@/components/MixText/splitMarkedText'
import { CARD_KINDS } from '@/core/constants/cardKinds'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'
import type { BudgetJar } from '@/core/types/jar'
import { category } from '@/core/utils/category'
import {
  getJarsBeforeAndAfter,
  isWarningEnabled,
  toNumberOrZero,
} from '@/feature/Chat/card/Jar/changedJars'
import {
  getMemberName,
  getProfileChange,
  type ProfileChange,
} from '@/feature/Chat/card/Notice/profileChange'
import { getTutorialExample } from '@/feature/Chat/card/TutorialAddMemo/getTutorialExample'
import type { SpokenTextBuilder, SpokenTextContext } from './SpokenTexts'

export const describeTutorial: SpokenTextBuilder<'tutorial'> = ({ payload }, context) => {
  // Without a payload there is neither a title nor an example to look up, so nothing is announced.
  if (!payload) return []
  const { t, currency } = context
  // Splits the translated text at its bullets and drops blank pieces: "• Tea 2 • Bus 3" gives "Tea
  // 2, Bus 3".
  const examples = t(getTutorialExample(payload, context), { currency })
    .split('•')
    .flatMap((example) => example.trim() || [])
  return [t(payload.tutorialTitle), t('messagesReply.forExample'), examples.join(', ')]
}

export const describeLowBudgetWarning: SpokenTextBuilder<'lowBudgetWarning'> = ({ payload }) => [
  payload?.transactionTitle,
]

/**
 * Adds no spaces of its own. A missing profile name adds nothing, which is how the jar cards use
 * it.
 */
const formatChange = (change: ProfileChange, t: SpokenTextContext['t']) =>
  `${getMemberName(change, t)}${change.sentence}${change.profileName ?? ''}`

interface JarSetting {
  /** Starts with a space. */
  sentence: TranslationKey
  getValue: (jar: BudgetJar | undefined, formatAmount: SpokenTextContext['formatAmount']) => string
}

type JarsCard = 'jarAmounts' | 'jarIncomeSplit' | 'jarWarnings'

/**
 * Pairs each kind of jar card with its sentence and with the value that matters for it. The Record
 * type demands an entry for every kind in JarsCard.
 */
const JAR_SETTINGS: Record<JarsCard, JarSetting> = {
  jarAmounts: {
    sentence: 'profileSharing.changeJarBudgetManagement',
    getValue: (jar, formatAmount) => formatAmount(toNumberOrZero(jar?.amount)),
  },
  jarIncomeSplit: {
    sentence: 'profileSharing.changeIncomeAutoSplit',
    getValue: (jar) => `${toNumberOrZero(jar?.incomeAutoSplitPercent)}%`,
  },
  jarWarnings: {
    sentence: 'profileSharing.changeLowBudgetWarning',
    // Puts threshold and switch into one text, so a change to either makes the jar count as
    // changed: "50 $ ON" differs from "50 $ OFF".
    getValue: (jar, formatAmount) =>
      `${formatAmount(toNumberOrZero(jar?.lowBudgetThreshold?.amount))} ${isWarningEnabled(jar) ? 'ON' : 'OFF'}`,
  },
}

/** Names the member who made the change, and the jars that have changed. */
export const describeJarSettingChange: SpokenTextBuilder<JarsCard> = (
  message,
  { t, tText, formatAmount },
) => {
  const { sentence, getValue } = JAR_SETTINGS[CARD_KINDS[message.type]]
  // Keeps a jar only if its announced value differs. If a percentage goes from 10 to 15, the jar
  // is announced with "15%"; one that stays at 10 is skipped.
  const jars = getJarsBeforeAndAfter(message.payload).flatMap(([before, after]) => {
    const value = getValue(after, formatAmount)
    const name = tText(category(before.type, true).category)
    return value === getValue(before, formatAmount) ? [] : `${name} ${value}`
  })
  const sender = message.senderInfo?.senderProfileName
  // If no jar differs, the second text is empty and only the sentence is announced.
  return [formatChange({ sender, sentence: t(sentence) }, t), jars.join(', ')]
}

/** Returns the text that the server has written for a notice, without the marks for bold text. */
const getSummaryText = ({ threadSummary = '' }: Pick<MessageOf<'TEXT_MESSAGE'>, 'threadSummary'>) =>
  splitMarkedText(threadSummary)
    .map(({ text }) => text)
    .join('')

export const describeInvitation: SpokenTextBuilder<'invitation'> = (message) => [
  getSummaryText(message),
]

export const describeProfileNotice: SpokenTextBuilder<'profileNotice'> = (message, { t }) => {
  // A recognized change is worded in the user's language through t; any other notice is read out
  // as the server wrote it.
  const change = getProfileChange(message, t)
  return [change ? formatChange(change, t) : getSummaryText(message)]
}

export const describeInviteMember: SpokenTextBuilder<'inviteMember'> = (_, { t }) => [
  t('profileSharing.inviteRecipient'),
]

/**
 * The version falls back to an empty text, so the sentence is still announced when the payload
 * lacks it.
 */
export const describeNewVersion: SpokenTextBuilder<'newAppVersion'> = ({ payload }, { t }) => [
  t('messagesReply.newVersion', { version: payload?.appVersionNotification?.newVersion ?? '' }),
]

export const describeNewTutorial: SpokenTextBuilder<'newTutorial'> = (_, { t }) => [
  t('messagesReply.newTutorial'),
]
