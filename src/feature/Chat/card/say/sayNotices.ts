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
  const examples = t(exampleOf(payload, listener), { currency })
    .split('•')
    .flatMap((example) => example.trim() || [])
  return [t(payload.tutorialTitle), t('messagesReply.forExample'), examples.join(', ')]
}

export const sayWarning: Say<'lowBudgetWarning'> = ({ payload }) => [payload?.transactionTitle]

const writeChange = (change: ProfileChange, t: Listener['t']) =>
  `${nameSender(change, t)}${change.sentence}${change.profileName ?? ''}`

interface JarSetting {
  /** It begins with a blank of its own. */
  sentence: TranslationKey
  tell: (jar: BudgetJar | undefined, write: Listener['write']) => string
}

type JarsCard = 'jarAmounts' | 'jarIncomeSplit' | 'jarWarnings'

const JAR_SETTINGS: Record<JarsCard, JarSetting> = {
  jarAmounts: {
    sentence: 'profileSharing.changeJarBudgetManagement',
    tell: (jar, write) => write(toNumber(jar?.amount)),
  },
  jarIncomeSplit: {
    sentence: 'profileSharing.changeIncomeAutoSplit',
    tell: (jar) => `${toNumber(jar?.incomeAutoSplitPercent)}%`,
  },
  jarWarnings: {
    sentence: 'profileSharing.changeLowBudgetWarning',
    tell: (jar, write) =>
      `${write(toNumber(jar?.lowBudgetThreshold?.amount))} ${isReminded(jar) ? 'ON' : 'OFF'}`,
  },
}

/** Who has changed it, and the jars that are other than before. */
export const sayJarsChange: Say<JarsCard> = (message, { t, tText, write }) => {
  const { sentence, tell } = JAR_SETTINGS[CARD_KINDS[message.type]]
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

export const sayInvitation: Say<'invitation'> = (message) => [summaryOf(message)]

export const sayNotice: Say<'profileNotice'> = (message, { t }) => {
  const change = readChange(message, t)
  return [change ? writeChange(change, t) : summaryOf(message)]
}

export const sayInviteMember: Say<'inviteMember'> = (_, { t }) => [
  t('profileSharing.inviteRecipient'),
]

export const sayNewVersion: Say<'newAppVersion'> = ({ payload }, { t }) => [
  t('messagesReply.newVersion', { version: payload?.appVersionNotification?.newVersion ?? '' }),
]

export const sayNewFeature: Say<'newTutorial'> = (_, { t }) => [t('messagesReply.newTutorial')]
