import { sum, toHundredths } from '@/core/money/hundredths'
import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import type { SharedMember } from '@/core/types/accountProfile'
import type { EditedInfo, JarShare, Transaction, TransactionType } from '@/core/types/transaction'
import { dateToTimestamp } from '@/core/utils/date'
import { dayjs } from '@/core/utils/dayjs'
import { deepEqual } from '@/core/utils/deepEqual'
import type { DateInput } from '@/core/utils/formatDate'
import type { Field } from '@/data/transaction/changedFields'
import { findTakenBack } from '@/data/transaction/findChanges'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { type SplitMember, toShares } from '@/data/transaction/splitMembers'
import type { TransactionFields } from '@/data/transaction/transactionFields'
import type { TransactionValues } from '@/data/transaction/transactionsOnDevice'

/** What stands in the form. */
export interface TransactionDraft {
  type: TransactionType
  /** As text, with "." before its decimals. */
  value: string
  currency: string
  note: string
  createdAt: DateInput
  category: string
  tags: readonly string[]
  /** The split of an income over the jars. */
  budgets: readonly JarShare[]
  /** The split of a bill over the group. */
  members: readonly SplitMember[]
  /** Who gets money that is sent. */
  memberSendTo?: SharedMember | null
}

const isSameDay = (one: DateInput, other: DateInput) => dayjs(one).isSame(other, 'day')

/** Amounts are compared as text: 12.5 typed anew as 12.50 is a change. */
export const isAmountChanged = (value: string, transaction?: Transaction | null) =>
  value !== String(transaction?.amount)

const sorted = (names: readonly string[] = []) => [...names].sort()

type IsChanged = (draft: TransactionDraft, transaction: Transaction) => boolean

const INFO_CHANGES: Record<keyof EditedInfo, IsChanged> = {
  amount: (draft, transaction) => isAmountChanged(draft.value, transaction),
  currency: (draft, transaction) => draft.currency !== transaction.currency,
  description: (draft, transaction) => draft.note !== (transaction.description ?? ''),
  date: (draft, transaction) => !isSameDay(draft.createdAt, transaction.date),
}

const CHANGES: Record<EditTransactionType, IsChanged> = {
  info: (draft, transaction) =>
    Object.values(INFO_CHANGES).some((isChanged) => isChanged(draft, transaction)),
  category: (draft, transaction) => draft.category !== transaction.category,
  tags: (draft, transaction) => !deepEqual(sorted(draft.tags), sorted(transaction.tags)),
  'jar-budgeting': () => true,
  'send-money': () => true,
  'split-bill': () => true,
}

const INFO = Object.keys(INFO_CHANGES) as (keyof EditedInfo)[]

/** What each edit shows. A category belongs to a type, and a split to an amount. */
const SHOWN: Record<EditTransactionType, readonly Field[]> = {
  info: INFO,
  category: ['type', 'category'],
  tags: ['tags'],
  'jar-budgeting': ['amount', 'budgets'],
  'send-money': [...INFO, 'recipient'],
  'split-bill': ['amount', 'splitFor'],
}

/** Whether there is anything to save: a change, or a `pending` edit to be taken back. */
export const isDraftChanged = (
  draft: TransactionDraft,
  params: TransactionFormParams,
  pending: readonly TransactionFields[] = [],
) => {
  const { editTransactionType, transactionParams: before } = params
  if (!editTransactionType || !before || CHANGES[editTransactionType](draft, before)) return true
  return Object.keys(findTakenBack(toEdit(draft, '', params), pending)).length > 0
}

/** What device and server both keep. */
export const toValues = (draft: TransactionDraft): TransactionValues & { date: number } => ({
  type: draft.type,
  amount: Number(draft.value),
  currency: draft.currency,
  description: draft.note.trim(),
  date: dateToTimestamp(draft.createdAt),
  category: draft.category,
  tags: draft.tags,
})

/** A split that was made for another amount says nothing about this one: the server then makes its own. */
const budgetsOf = ({ budgets, value }: TransactionDraft) =>
  sum(budgets.map(({ amount }) => toHundredths(amount))) === toHundredths(value) ? [...budgets] : []

/** All that stands in the form, as the server takes it. */
export function toTransactionInput(
  draft: TransactionDraft,
  accountProfileId?: string,
): TransactionInput {
  const { type, members, memberSendTo } = draft
  const { tags, ...values } = toValues(draft)
  return {
    ...values,
    accountProfileId,
    tags: [...tags],
    isGroup: type === 'SEND_MONEY' || type === 'GROUP_EXPENSE',
    budgets: budgetsOf(draft),
    splitFor: type === 'GROUP_EXPENSE' ? toShares(members) : [],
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

type Edit = Pick<TransactionFormParams, 'editTransactionType' | 'transactionParams'>

/**
 * The values that the form has changed. The others stay out: somebody else may have changed them since it
 * was opened.
 */
export function toChanges(draft: TransactionDraft, { transactionParams: before }: Edit) {
  const { type: _, ...values } = toValues(draft)
  if (!before) return values
  const recorded: Record<string, unknown> = { ...before, date: dateToTimestamp(before.date) }
  const changed = Object.entries(values).filter(
    ([name, value]) => !deepEqual(value, recorded[name]),
  )
  return Object.fromEntries(changed) as Partial<typeof values>
}

/** An edit for the server. */
export function toEdit(
  draft: TransactionDraft,
  accountProfileId: string,
  { editTransactionType, transactionParams: read }: Edit,
) {
  const shown = editTransactionType ? SHOWN[editTransactionType] : undefined
  // Who types an amount anew is led to its split, even if it comes to the same.
  const splits: Field[] = isAmountChanged(draft.value, read) ? ['budgets', 'splitFor'] : []
  return {
    transaction: toTransactionInput(draft, accountProfileId),
    read,
    shown: shown && [...shown, ...splits],
  }
}
