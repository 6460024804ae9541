import { COLORS } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import type { TranslationKey } from '@/core/translation/keys'

export interface HelpTopic {
  title: TranslationKey
  icon: IconName
  color: string
  /** The labels of the buttons. Pressing a button sends its label as a message. */
  buttons: readonly TranslationKey[]
  /** Whether only current members of the profile can use the buttons. */
  needsMembership?: boolean
}

const recordTopic = { icon: 'spendManagement', color: COLORS.WARNING50 } as const

const reportTopic = {
  title: 'chat.statistical',
  icon: 'statistical',
  color: COLORS.INFO50,
} as const

export const HELP_TOPICS: readonly HelpTopic[] = [
  {
    ...recordTopic,
    title: 'chat.spendManagement',
    buttons: [
      'chat.addIncome',
      'chat.addExpense',
      'chat.editTransaction',
      'chat.deleteTransaction',
    ],
    needsMembership: true,
  },
  {
    ...reportTopic,
    buttons: [
      'chat.transactionHistory',
      'chat.expenseHistory',
      'chat.incomeHistory',
      'chat.transactionReport',
    ],
  },
]

/**
 * The topics for groups. Former members can use all buttons, because the assistant itself replies
 * that they have left the group.
 */
export const GROUP_HELP_TOPICS: readonly HelpTopic[] = [
  {
    ...recordTopic,
    title: 'chat.transactions',
    buttons: [
      'chat.addExpense',
      'chat.sentMoney',
      'chat.editTransaction',
      'chat.deleteTransaction',
    ],
  },
  {
    ...reportTopic,
    buttons: [
      'chat.transactionHistory',
      'chat.expenseHistory',
      'chat.sentMoneyHistory',
      'chat.transactionReport',
    ],
  },
]
