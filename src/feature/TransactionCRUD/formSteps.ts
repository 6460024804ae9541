import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import type { LabelKey } from '@/core/translation/keys'
import type { TransactionType } from '@/core/types/transaction'

/** Each step is identified by the translation key of its title. */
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

type FormTypeParams = Pick<
  TransactionFormParams,
  'editTransactionType' | 'isIncome' | 'isSendMoney' | 'isExpenseGroup'
>

/**
 * Changes the type of a new transaction if the profile does not support it. For example, only
 * groups have transfers between members. The user may have switched profiles before the form
 * opened.
 */
export function replaceUnsupportedTransactionType(
  params: TransactionFormParams,
  isGroup: boolean,
): TransactionFormParams {
  const isGroupTransaction = Boolean(params.isSendMoney || params.isExpenseGroup)
  if (params.id || isGroupTransaction === isGroup) return params
  return { ...params, isIncome: false, isSendMoney: false, isExpenseGroup: isGroup }
}

interface FormStepsParams extends FormTypeParams {
  /** Whether the selected profile is a group. */
  isGroup: boolean
  /** Whether the profile is stored on the server. Local profiles have no jars. */
  isPaidRole: boolean
  /** Whether the amount is new or differs from the recorded one. */
  isAmountChanged: boolean
}

/** The steps for editing only one aspect of a transaction, such as its category. */
const EDIT_STEPS: Record<Exclude<EditTransactionType, 'info'>, FormStep[]> = {
  category: [CATEGORY],
  tags: [TAGS],
  'jar-budgeting': [JARS],
  'send-money': [INFO],
  'split-bill': [SPLIT],
}

export function getFormSteps({
  editTransactionType,
  isIncome = true,
  isSendMoney,
  isExpenseGroup,
  isGroup,
  isPaidRole,
  isAmountChanged,
}: FormStepsParams): FormStep[] {
  const hasJars = isPaidRole && isIncome
  if (editTransactionType === 'info') {
    // A new amount has to be split again.
    if (isAmountChanged && isGroup) return [INFO, SPLIT]
    return isAmountChanged && hasJars ? [INFO, JARS] : [INFO]
  }
  if (editTransactionType) return EDIT_STEPS[editTransactionType]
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

export function getFormTitle({
  editTransactionType,
  isIncome = true,
  isSendMoney,
}: FormTypeParams): LabelKey {
  if (editTransactionType) return EDIT_TITLES[editTransactionType]
  if (isSendMoney) return 'transactionCRUD.sendMoney'
  return isIncome ? 'transactionCRUD.addIncome' : 'transactionCRUD.addExpense'
}

export function getTransactionType({
  isIncome = true,
  isSendMoney,
  isExpenseGroup,
}: FormTypeParams): TransactionType {
  if (isSendMoney) return 'SEND_MONEY'
  if (isExpenseGroup) return 'GROUP_EXPENSE'
  return isIncome ? 'INCOME' : 'EXPENSE'
}

/** Used if the user has not selected a category. */
export const DEFAULT_CATEGORIES: Record<TransactionType, string> = {
  SEND_MONEY: 'send-money',
  GROUP_EXPENSE: 'group-expense',
  INCOME: 'active-income',
  EXPENSE: 'necessities',
}
