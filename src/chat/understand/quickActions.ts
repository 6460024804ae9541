import type { TranslationKey } from '@/core/translation/keys'

/** A command above the message input. When the user presses it, its translated title is sent as a message. */
interface QuickAction {
  title: TranslationKey
  /** The command in English. */
  value: string
}

const HELP: QuickAction = { title: 'chat.help', value: 'Help' }
const ADD_INCOME: QuickAction = { title: 'chat.addIncome', value: 'Add income' }
const SEND_MONEY: QuickAction = { title: 'chat.sendMoney', value: 'Send Money' }
const ADD_EXPENSE: QuickAction = { title: 'chat.addExpense', value: 'Add expense' }
const REPORT: QuickAction = { title: 'chat.transactionReport', value: 'Transaction Report' }
const HISTORY: QuickAction = { title: 'chat.transactionHistory', value: 'Transaction History' }

export const SUGGEST_QUICK_ACTIONS: readonly QuickAction[] = [
  HELP,
  ADD_INCOME,
  ADD_EXPENSE,
  REPORT,
  HISTORY,
]

export const SUGGEST_GROUP_QUICK_ACTIONS: readonly QuickAction[] = [
  HELP,
  SEND_MONEY,
  ADD_EXPENSE,
  REPORT,
  HISTORY,
]

/**
 * The labels of card buttons that also send their label as a message. The assistant ignores these messages, because
 * the cards carry out the requests. A test compares the labels with the dictionaries.
 */
export const MESSAGE_SKIP_ACTION: readonly string[] = [
  'Thay đổi thông tin',
  'Thay đổi thành viên chia sẻ hoá đơn',
  'Change info',
  'Change members for bill splitting',
  'Decline',
  'Từ chối',
  'Accept',
  'Chấp nhận',
  '',
]
