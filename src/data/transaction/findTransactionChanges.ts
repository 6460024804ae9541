import { getFieldGroup } from '@/core/constants/fieldGroups'
import type { Transaction } from '@/core/types/transaction'
import type { TransactionInputField, TransactionVersion } from './findCorrectedFields'
import type { TransactionInput } from './serverTransaction'
import {
  isSameField,
  type TransactionField,
  type TransactionFields,
  toTransactionFields,
} from './transactionFields'

export interface TransactionEdit {
  /** The transaction as the user wants it. */
  transaction: TransactionInput
  /** The transaction as the editor loaded it. Without it, all given fields are edits. */
  read?: Partial<Transaction> | null
  /** The fields that the editor shows. Other fields are never edited. Defaults to all given fields. */
  shown?: readonly TransactionInputField[]
}

const getFieldNames = (fields: TransactionFields) => Object.keys(fields) as TransactionField[]

const getGroup = (field: string) => getFieldGroup('transaction', field)

/** Returns the values of the fields, and of all other fields in their groups. An amount also includes its shares. */
function pickGroups(fields: readonly TransactionField[], values: TransactionFields) {
  const groups = new Set(fields.map(getGroup))
  if (groups.has('amount')) groups.add('shares')
  return Object.fromEntries(
    Object.entries(values).filter(([field]) => groups.has(getGroup(field))),
  ) as TransactionFields
}

/** Returns the fields that the editor shows, including the tags that the user has removed. */
function findShownFields({ transaction, shown }: TransactionEdit, version: TransactionFields) {
  const isShown = (field: string) =>
    shown?.includes((field.startsWith('tag ') ? 'tags' : field) as TransactionInputField) ??
    (field.startsWith('tag ') ? 'tags' in transaction : field in transaction)
  return [
    ...new Set([...getFieldNames(toTransactionFields(transaction)), ...getFieldNames(version)]),
  ].filter(isShown)
}

/** Returns the shown fields whose value differs from the given version of the transaction. */
function findDifferingFields(edit: TransactionEdit, version: TransactionFields) {
  const editedValues = toTransactionFields(edit.transaction)
  return findShownFields(edit, version).filter(
    (field) => !isSameField(field, editedValues, version),
  )
}

/** Returns the values to send. A removed tag has the value `false`. */
function getValues(
  transaction: TransactionVersion,
  edited: readonly TransactionField[],
): TransactionFields {
  const removed = edited.filter((field) => field.startsWith('tag ')).map((tag) => [tag, false])
  return { ...Object.fromEntries(removed), ...toTransactionFields(transaction) }
}

/** If one of these fields is edited, new shares are sent. */
const SPLIT_FIELDS: readonly TransactionField[] = ['amount', 'budgets', 'splitFor']

const getShares = ({ budgets, splitFor }: TransactionVersion): TransactionInput => ({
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
 * Returns the fields that the user has edited since the transaction was loaded. The others are left out, because
 * another user may have changed them in the meantime.
 */
export function findTransactionChanges(edit: TransactionEdit): TransactionFields {
  const { transaction, read, shown } = edit
  if (!read) return toTransactionFields(transaction)
  const changed = findDifferingFields(edit, toTransactionFields(read))
  // The form loads new jar amounts from the server each time, so they cannot be compared with `read`.
  if (shown?.includes('budgets') ?? 'budgets' in transaction) changed.push('budgets')
  // If only the currency has changed, the shares stay the same.
  const isDivided = changed.some((field) => SPLIT_FIELDS.includes(field))
  const values = isDivided ? transaction : { ...transaction, ...getShares(read) }
  return pickGroups(changed, getValues(values, changed))
}

/**
 * Returns the fields that the user has changed back to the loaded value, while a pending edit still has another one.
 * An amount is sent together with the shares that it had.
 */
export function findRevertedFields(
  edit: TransactionEdit,
  pending: readonly TransactionFields[],
): TransactionFields {
  const { transaction, read } = edit
  if (!read) return {}
  const changes = findTransactionChanges(edit)
  const revertedFields = pending
    .flatMap((version) => findDifferingFields(edit, version).filter((field) => field in version))
    .filter((field) => !(field in changes))
  return pickGroups(
    revertedFields,
    getValues({ ...transaction, ...getShares(read) }, revertedFields),
  )
}
