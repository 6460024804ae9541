import { sum, toHundredths } from '@/core/money/hundredths'
import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import type { SharedMember } from '@/core/types/accountProfile'
import type { JarShare, Transaction, TransactionType } from '@/core/types/transaction'
import { dateToTimestamp } from '@/core/utils/date'
import { dayjs } from '@/core/utils/dayjs'
import { deepEqual } from '@/core/utils/deepEqual'
import type { DateInput } from '@/core/utils/formatDate'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import type { SplitMember } from '@/data/transaction/splitMembers'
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

const CHANGES: Record<
  EditTransactionType,
  (draft: TransactionDraft, transaction: Transaction) => boolean
> = {
  info: (draft, transaction) =>
    isAmountChanged(draft.value, transaction) ||
    draft.currency !== transaction.currency ||
    draft.note !== (transaction.description ?? '') ||
    !isSameDay(draft.createdAt, transaction.date),
  category: (draft, transaction) => draft.category !== transaction.category,
  tags: (draft, transaction) => !deepEqual(sorted(draft.tags), sorted(transaction.tags)),
  'jar-budgeting': () => true,
  'send-money': () => true,
  'split-bill': () => true,
}

/** Whether there is anything to save. */
export const isDraftChanged = (
  draft: TransactionDraft,
  { editTransactionType, transactionParams }: TransactionFormParams,
) =>
  !editTransactionType ||
  !transactionParams ||
  CHANGES[editTransactionType](draft, transactionParams)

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

const isSplitShown = (edited: TransactionFormParams['editTransactionType']) =>
  !edited || edited === 'info' || edited === 'split-bill'

export function toTransactionInput(
  draft: TransactionDraft,
  accountProfileId: string,
  editTransactionType: TransactionFormParams['editTransactionType'] = '',
): TransactionInput {
  const { type, members, memberSendTo } = draft
  const { tags, ...values } = toValues(draft)
  const hasSplit = type === 'GROUP_EXPENSE' && isSplitShown(editTransactionType)
  return {
    ...values,
    accountProfileId,
    tags: [...tags],
    isGroup: type === 'SEND_MONEY' || type === 'GROUP_EXPENSE',
    budgets: budgetsOf(draft),
    splitFor: hasSplit
      ? members
          .filter(({ isSelected }) => isSelected)
          .map(({ userId, amount, userProfileAvatar }) => ({
            memberId: userId,
            amount: Number(amount),
            memberAvatar: userProfileAvatar,
          }))
      : [],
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
