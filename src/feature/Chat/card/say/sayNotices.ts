import { splitMarked } from '@/components/MixText/splitMarked'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'
import type { Say } from './Say'

type Tutorial = 'TUTORIAL_ADD_INCOME' | 'TUTORIAL_ADD_EXPENSE' | 'TUTORIAL_SEND_MONEY'

export const sayTutorial: Say<Tutorial> = ({ payload }, { t }) => [
  payload && t(payload.tutorialTitle),
]

export const sayWarning: Say<'LOW_BUDGET_WARNING'> = ({ payload }) => [payload?.transactionTitle]

type JarsChange =
  | 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE'
  | 'CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE'
  | 'CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE'

const JAR_SETTINGS: Record<JarsChange, TranslationKey> = {
  CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE: 'profileSharing.changeJarBudgetManagement',
  CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE: 'profileSharing.changeIncomeAutoSplit',
  CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE: 'profileSharing.changeLowBudgetWarning',
}

/** Each of the sentences begins with a blank of its own. */
export const sayJarsChange: Say<JarsChange> = ({ type, senderInfo }, { t, tText }) => [
  `${tText(senderInfo?.senderProfileName ?? '')}${t(JAR_SETTINGS[type])}`,
]

/** A sentence of the server's. */
const summaryOf = ({ threadSummary = '' }: Pick<MessageOf<'TEXT_MESSAGE'>, 'threadSummary'>) =>
  splitMarked(threadSummary)
    .map(({ text }) => text)
    .join('')

export const sayInvitation: Say<'ADD_ACCOUNT_PROFILE_PARTNER'> = (message) => [summaryOf(message)]

export const sayNotice: Say<'TEXT_MESSAGE'> = (message, { t, tText }) => {
  const { messageType, oldValue, newValue, profileName } = message.payload ?? {}
  const name = tText(message.senderInfo?.senderProfileName ?? '')
  const values = `"${oldValue ?? ''}"${t('profileSharing.toChange')}"${newValue ?? ''}"`
  if (messageType === 'EDIT_PROFILE_NAME') {
    return [`${name}${t('profileSharing.changeProfileName')}${values}`]
  }
  if (messageType === 'EDIT_PROFILE_CURRENCY') {
    return [`${name}${t('profileSharing.changeProfileCurrency')}${values}`]
  }
  // A picture's address says nothing.
  return messageType === 'EDIT_PROFILE_AVATAR'
    ? [`${name}${t('profileSharing.changeProfileAvatar')}${profileName ?? ''}`]
    : [summaryOf(message)]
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
