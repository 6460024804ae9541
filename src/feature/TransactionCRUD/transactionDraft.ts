import { sumHundredths, toHundredths } from '@/core/money/hundredths'
import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import type { SharedMember } from '@/core/types/accountProfile'
import type { EditedInfo, JarShare, Transaction, TransactionType } from '@/core/types/transaction'
import { dateToTimestamp } from '@/core/utils/date'
import { dayjs } from '@/core/utils/dayjs'
import { deepEqual } from '@/core/utils/deepEqual'
import type { DateInput } from '@/core/utils/formatDate'
import type { TransactionInputField } from '@/data/transaction/findCorrectedFields'
import { findRevertedFields } from '@/data/transaction/findTransactionChanges'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { getSelectedShares, type SplitMember } from '@/data/transaction/splitMembers'
import type { TransactionFields } from '@/data/transaction/transactionFields'
import type { TransactionValues } from '@/data/transaction/transactionsOnDevice'

/** The contents of the form. */
export interface TransactionDraft {
  type: TransactionType
  /** The amount as text, with a "." before the decimals. */
  value: string
  currency: string
  note: string
  createdAt: DateInput
  category: string
  tags: readonly string[]
  /** The amount of an income that goes into each jar. */
  budgets: readonly JarShare[]
  /** Each member's share of a group's bill. */
  members: readonly SplitMember[]
  /** The recipient of a transfer. */
  memberSendTo?: SharedMember | null
}

const isSameDay = (first: DateInput, second: DateInput) => dayjs(first).isSame(second, 'day')

/** Compares the amounts as text, so typing 12.50 instead of 12.5 counts as a change. */
export const isAmountChanged = (typedAmount: string, transaction?: Transaction | null) =>
  typedAmount !== String(transaction?.amount)

const sorted = (names: readonly string[] = []) => [...names].sort()

type IsChanged = (draft: TransactionDraft, transaction: Transaction) => boolean

const INFO_CHANGE_CHECKS: Record<keyof EditedInfo, IsChanged> = {
  amount: (draft, transaction) => isAmountChanged(draft.value, transaction),
  currency: (draft, transaction) => draft.currency !== transaction.currency,
  description: (draft, transaction) => draft.note !== (transaction.description ?? ''),
  date: (draft, transaction) => !isSameDay(draft.createdAt, transaction.date),
}

const CHANGE_CHECKS: Record<EditTransactionType, IsChanged> = {
  info: (draft, transaction) =>
    Object.values(INFO_CHANGE_CHECKS).some((isChanged) => isChanged(draft, transaction)),
  category: (draft, transaction) => draft.category !== transaction.category,
  tags: (draft, transaction) => !deepEqual(sorted(draft.tags), sorted(transaction.tags)),
  'jar-budgeting': () => true,
  'send-money': () => true,
  'split-bill': () => true,
}

const INFO_FIELDS = Object.keys(INFO_CHANGE_CHECKS) as (keyof EditedInfo)[]

/** The fields that the user sees in each form. For example, the jars are shown with the amount. */
const SHOWN_FIELDS: Record<EditTransactionType, readonly TransactionInputField[]> = {
  info: INFO_FIELDS,
  category: ['type', 'category'],
  tags: ['tags'],
  'jar-budgeting': ['amount', 'currency', 'budgets'],
  'send-money': [...INFO_FIELDS, 'recipient'],
  'split-bill': ['amount', 'currency', 'splitFor'],
}

/**
 * Whether there is anything to save. Undoing an edit that the server has not answered yet counts
 * too.
 */
export const hasChangesToSave = (
  draft: TransactionDraft,
  params: TransactionFormParams,
  pending: readonly TransactionFields[] = [],
) => {
  const { editTransactionType, transactionParams: before } = params
  if (!editTransactionType || !before || CHANGE_CHECKS[editTransactionType](draft, before))
    return true
  return Object.keys(findRevertedFields(toTransactionEdit(draft, '', params), pending)).length > 0
}

/** Converts a draft to the values that are stored both on the device and on the server. */
export const toTransactionValues = (
  draft: TransactionDraft,
): TransactionValues & { date: number } => ({
  type: draft.type,
  amount: Number(draft.value),
  currency: draft.currency,
  description: draft.note.trim(),
  date: dateToTimestamp(draft.createdAt),
  category: draft.category,
  tags: draft.tags,
})

/** Omits jar amounts that do not add up to the total. The server then calculates new ones. */
const getValidBudgets = ({ budgets, value }: TransactionDraft) =>
  sumHundredths(budgets.map(({ amount }) => toHundredths(amount))) === toHundredths(value)
    ? [...budgets]
    : []

/** Converts the form's values to the input of the server request. */
export function toTransactionInput(
  draft: TransactionDraft,
  accountProfileId?: string,
): TransactionInput {
  const { type, members, memberSendTo } = draft
  const { tags, ...values } = toTransactionValues(draft)
  return {
    ...values,
    accountProfileId,
    tags: [...tags],
    isGroup: type === 'SEND_MONEY' || type === 'GROUP_EXPENSE',
    budgets: getValidBudgets(draft),
    splitFor: type === 'GROUP_EXPENSE' ? getSelectedShares(members) : [],
    recipient:
      type === 'SEND_MONEY'
        ? {
            amount: values.amount,
            memberId: memberSendTo?.userId,
            memberAvatar: memberSendTo?.userProfileAvatar ?? '',
          }
        : undefined,
  }
}

type EditParams = Pick<TransactionFormParams, 'editTransactionType' | 'transactionParams'>

/**
 * Returns only the values that the user has changed. Saving the others could overwrite changes made
 * elsewhere since the form was opened.
 */
export function getChangedValues(
  draft: TransactionDraft,
  { transactionParams: before }: EditParams,
) {
  const { type: _, ...values } = toTransactionValues(draft)
  if (!before) return values
  const recorded: Record<string, unknown> = { ...before, date: dateToTimestamp(before.date) }
  const changed = Object.entries(values).filter(
    ([name, value]) => !deepEqual(value, recorded[name]),
  )
  return Object.fromEntries(changed) as Partial<typeof values>
}

/** Creates an edit from the form's values, to be sent to the server. */
export function toTransactionEdit(
  draft: TransactionDraft,
  accountProfileId: string,
  { editTransactionType, transactionParams: read }: EditParams,
) {
  const shown = editTransactionType ? SHOWN_FIELDS[editTransactionType] : undefined
  // If the user has edited the amount, the form has also shown how it is split.
  const splitFields: TransactionInputField[] = isAmountChanged(draft.value, read)
    ? ['budgets', 'splitFor']
    : []
  return {
    transaction: toTransactionInput(draft, accountProfileId),
    read,
    shown: shown && [...shown, ...splitFields],
  }
}
