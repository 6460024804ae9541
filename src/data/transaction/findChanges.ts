import { groupOf } from '@/core/constants/fieldGroups'
import type { Transaction } from '@/core/types/transaction'
import type { Field, Said } from './changedFields'
import type { TransactionInput } from './serverTransaction'
import {
  isSameField,
  type TransactionField,
  type TransactionFields,
  toFields,
} from './transactionFields'

export interface TransactionEdit {
  /** As the user wants it. */
  transaction: TransactionInput
  /** As the editor has read it. Without it, everything that is given is an edit. */
  read?: Partial<Transaction> | null
  /** The fields that the editor shows; all that are given unless set. No other field is edited. */
  shown?: readonly Field[]
}

const namesOf = (fields: TransactionFields) => Object.keys(fields) as TransactionField[]

const toGroup = (field: string) => groupOf('transaction', field)

/** Returns the given fields with the other ones of their groups. An amount also brings its shares along. */
function withGroups(fields: readonly TransactionField[], values: TransactionFields) {
  const groups = new Set(fields.map(toGroup))
  if (groups.has('amount')) groups.add('shares')
  return Object.fromEntries(
    Object.entries(values).filter(([field]) => groups.has(toGroup(field))),
  ) as TransactionFields
}

/** Returns the names of the fields that the editor shows. Tags that are not there any more are shown as missing. */
function shownFields({ transaction, shown }: TransactionEdit, version: TransactionFields) {
  const isShown = (field: string) =>
    shown?.includes((field.startsWith('tag ') ? 'tags' : field) as Field) ??
    (field.startsWith('tag ') ? 'tags' in transaction : field in transaction)
  return [...new Set([...namesOf(toFields(transaction)), ...namesOf(version)])].filter(isShown)
}

/** Returns the fields that the editor shows otherwise than a version of the transaction has them. */
function differingFields(edit: TransactionEdit, version: TransactionFields) {
  const wanted = toFields(edit.transaction)
  return shownFields(edit, version).filter((field) => !isSameField(field, wanted, version))
}

/** Tags that the user has removed are named as well. */
function valuesOf(transaction: Said, edited: readonly TransactionField[]): TransactionFields {
  const removed = edited.filter((field) => field.startsWith('tag ')).map((tag) => [tag, false])
  return { ...Object.fromEntries(removed), ...toFields(transaction) }
}

/** The fields that a new split comes with. */
const SPLIT: readonly TransactionField[] = ['amount', 'budgets', 'splitFor']

const splitsOf = ({ budgets, splitFor }: Said): TransactionInput => ({
  budgets,
  splitFor: splitFor?.map(
    (share) =>
      share && {
        memberId: share.memberId,
        memberAvatar: share.memberAvatar,
        amount: share.amount,
      },
  ),
})

/**
 * Returns what the user has changed since the transaction was read. The rest stays out: somebody else may have changed
 * it since.
 */
export function findChanges(edit: TransactionEdit): TransactionFields {
  const { transaction, read, shown } = edit
  if (!read) return toFields(transaction)
  const changed = differingFields(edit, toFields(read))
  // The step for the jars begins with what the server has, whatever was read.
  if (shown?.includes('budgets') ?? 'budgets' in transaction) changed.push('budgets')
  // With only another currency, an amount keeps its shares.
  const isDivided = changed.some((field) => SPLIT.includes(field))
  const values = isDivided ? transaction : { ...transaction, ...splitsOf(read) }
  return withGroups(changed, valuesOf(values, changed))
}

/**
 * Returns what the editor shows as it was read although a pending edit has changed it: the user takes that edit back. An
 * amount is taken back together with the shares that it had.
 */
export function findTakenBack(
  edit: TransactionEdit,
  pending: readonly TransactionFields[],
): TransactionFields {
  const { transaction, read } = edit
  if (!read) return {}
  const own = findChanges(edit)
  const takenBack = pending
    .flatMap((version) => differingFields(edit, version).filter((field) => field in version))
    .filter((field) => !(field in own))
  return withGroups(takenBack, valuesOf({ ...transaction, ...splitsOf(read) }, takenBack))
}
