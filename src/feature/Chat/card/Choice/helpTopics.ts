import { COLORS } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import type { TranslationKey } from '@/core/translation/keys'

export interface HelpTopic {
  title: TranslationKey
  icon: IconName
  color: string
  /** What a press sends, in the language of the app. */
  buttons: readonly TranslationKey[]
  /** Former members record nothing any more. */
  needsMembership?: boolean
}

const record = { icon: 'spendManagement', color: COLORS.WARNING50 } as const

const look = { title: 'chat.statistical', icon: 'statistical', color: COLORS.INFO50 } as const

export const HELP_TOPICS: readonly HelpTopic[] = [
  {
    ...record,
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
    ...look,
    buttons: [
      'chat.transactionHistory',
      'chat.expenseHistory',
      'chat.incomeHistory',
      'chat.transactionReport',
    ],
  },
]

/** Here the assistant answers former members itself. */
export const HELP_TOPICS_OF_GROUP: readonly HelpTopic[] = [
  {
    ...record,
    title: 'chat.transactions',
    buttons: [
      'chat.addExpense',
      'chat.sentMoney',
      'chat.editTransaction',
      'chat.deleteTransaction',
    ],
  },
  {
    ...look,
    buttons: [
      'chat.transactionHistory',
      'chat.expenseHistory',
      'chat.sentMoneyHistory',
      'chat.transactionReport',
    ],
  },
]
