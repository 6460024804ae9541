import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import type { LabelKey } from '@/core/translation/keys'
import type { TransactionType } from '@/core/types/transaction'

/** A step goes by the key of its title. */
export type FormStep =
  | 'transactionCRUD.info'
  | 'transactionCRUD.selectCategory'
  | 'transactionCRUD.addTags'
  | 'transactionCRUD.jarBudgeting'
  | 'transactionCRUD.splitBill'

const INFO = 'transactionCRUD.info'
const CATEGORY = 'transactionCRUD.selectCategory'
const TAGS = 'transactionCRUD.addTags'
const JARS = 'transactionCRUD.jarBudgeting'
const SPLIT = 'transactionCRUD.splitBill'

type FormKind = Pick<
  TransactionFormParams,
  'editTransactionType' | 'isIncome' | 'isSendMoney' | 'isExpenseGroup'
>

/**
 * A new transaction as the profile can record it. Another profile may be selected right after the form was
 * asked for: a group has only bills and transfers, and nobody else has them.
 */
export function fitToProfile(
  params: TransactionFormParams,
  isGroup: boolean,
): TransactionFormParams {
  const isOfGroup = Boolean(params.isSendMoney || params.isExpenseGroup)
  if (params.id || isOfGroup === isGroup) return params
  return { ...params, isIncome: false, isSendMoney: false, isExpenseGroup: isGroup }
}

interface FormCase extends FormKind {
  /** Of the selected profile. */
  isGroup: boolean
  /** Its records live on the server: only there are jars. */
  isPaidRole: boolean
  /** The amount is not, or no longer, the recorded one. */
  isAmountChanged: boolean
}

/** What only one part of a transaction is changed by. */
const EDIT_STEPS: Record<Exclude<EditTransactionType, 'info'>, FormStep[]> = {
  category: [CATEGORY],
  tags: [TAGS],
  'jar-budgeting': [JARS],
  'send-money': [INFO],
  'split-bill': [SPLIT],
}

export function formSteps({
  editTransactionType: edited,
  isIncome = true,
  isSendMoney,
  isExpenseGroup,
  isGroup,
  isPaidRole,
  isAmountChanged,
}: FormCase): FormStep[] {
  const hasJars = isPaidRole && isIncome
  if (edited === 'info') {
    // Another amount has to be shared out anew.
    if (isAmountChanged && isGroup) return [INFO, SPLIT]
    return isAmountChanged && hasJars ? [INFO, JARS] : [INFO]
  }
  if (edited) return EDIT_STEPS[edited]
  if (isSendMoney) return [INFO, TAGS]
  if (isExpenseGroup) return [INFO, TAGS, SPLIT]
  return hasJars ? [INFO, CATEGORY, TAGS, JARS] : [INFO, CATEGORY, TAGS]
}

const EDIT_TITLES: Record<EditTransactionType, LabelKey> = {
  info: 'transactionCRUD.editInfo',
  category: 'transactionCRUD.editCategory',
  tags: 'transactionCRUD.editTag',
  'jar-budgeting': 'transactionCRUD.editJarBudgeting',
  'split-bill': 'transactionCRUD.splitBill',
  'send-money': 'transactionCRUD.sendMoney',
}

export function formTitle({
  editTransactionType,
  isIncome = true,
  isSendMoney,
}: FormKind): LabelKey {
  if (editTransactionType) return EDIT_TITLES[editTransactionType]
  if (isSendMoney) return 'transactionCRUD.sendMoney'
  return isIncome ? 'transactionCRUD.addIncome' : 'transactionCRUD.addExpense'
}

export function transactionType({
  isIncome = true,
  isSendMoney,
  isExpenseGroup,
}: FormKind): TransactionType {
  if (isSendMoney) return 'SEND_MONEY'
  if (isExpenseGroup) return 'GROUP_EXPENSE'
  return isIncome ? 'INCOME' : 'EXPENSE'
}

/** The category of a transaction that nobody has chosen one for. */
export const FIRST_CATEGORY: Record<TransactionType, string> = {
  SEND_MONEY: 'send-money',
  GROUP_EXPENSE: 'group-expense',
  INCOME: 'active-income',
  EXPENSE: 'necessities',
}
