import { splitMarked } from '@/components/MixText/splitMarked'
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

type Tutorial = 'TUTORIAL_ADD_INCOME' | 'TUTORIAL_ADD_EXPENSE' | 'TUTORIAL_SEND_MONEY'

export const sayTutorial: Say<Tutorial> = ({ payload }, listener) => {
  if (!payload) return []
  const { t, currency } = listener
  const examples = t(exampleOf(payload, listener), { currency })
    .split('•')
    .flatMap((example) => example.trim() || [])
  return [t(payload.tutorialTitle), t('messagesReply.forExample'), examples.join(', ')]
}

export const sayWarning: Say<'LOW_BUDGET_WARNING'> = ({ payload }) => [payload?.transactionTitle]

const writeChange = (change: ProfileChange, t: Listener['t']) =>
  `${nameSender(change, t)}${change.sentence}${change.profileName ?? ''}`

type JarsChange =
  | 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE'
  | 'CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE'
  | 'CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE'

interface JarSetting {
  /** It begins with a blank of its own. */
  sentence: TranslationKey
  tell: (jar: BudgetJar | undefined, write: Listener['write']) => string
}

const JAR_SETTINGS: Record<JarsChange, JarSetting> = {
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: {
    sentence: 'profileSharing.changeJarBudgetManagement',
    tell: (jar, write) => write(toNumber(jar?.amount)),
  },
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: {
    sentence: 'profileSharing.changeIncomeAutoSplit',
    tell: (jar) => `${toNumber(jar?.incomeAutoSplitPercent)}%`,
  },
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: {
    sentence: 'profileSharing.changeLowBudgetWarning',
    tell: (jar, write) =>
      `${write(toNumber(jar?.lowBudgetThreshold?.amount))} ${isReminded(jar) ? 'ON' : 'OFF'}`,
  },
}

/** Who has changed it, and the jars that are other than before. */
export const sayJarsChange: Say<JarsChange> = (message, { t, tText, write }) => {
  const { sentence, tell } = JAR_SETTINGS[message.type]
  const jars = jarPairs(message.payload).flatMap(([before, after]) => {
    const value = tell(after, write)
    const name = tText(category(before.type, true).category)
    return value === tell(before, write) ? [] : `${name} ${value}`
  })
  const sender = message.senderInfo?.senderProfileName
  return [writeChange({ sender, sentence: t(sentence) }, t), jars.join(', ')]
}

/** A sentence of the server's. */
const summaryOf = ({ threadSummary = '' }: Pick<MessageOf<'TEXT_MESSAGE'>, 'threadSummary'>) =>
  splitMarked(threadSummary)
    .map(({ text }) => text)
    .join('')

export const sayInvitation: Say<'ADD_ACCOUNT_PROFILE_PARTNER'> = (message) => [summaryOf(message)]

export const sayNotice: Say<'TEXT_MESSAGE'> = (message, { t }) => {
  const change = readChange(message, t)
  return [change ? writeChange(change, t) : summaryOf(message)]
}

export const sayInviteMember: Say<'INVITE_MEMBER'> = (_, { t }) => [
  t('profileSharing.inviteRecipient'),
]

export const sayNewVersion: Say<'APP_VERSION_UPGRADE_NOTIFICATION'> = ({ payload }, { t }) => [
  t('messagesReply.newVersion', { version: payload?.appVersionNotification?.newVersion ?? '' }),
]

export const sayNewFeature: Say<'NEW_FEATURE_TUTORIAL_NOTIFICATION'> = (_, { t }) => [
  t('messagesReply.newTutorial'),
]
