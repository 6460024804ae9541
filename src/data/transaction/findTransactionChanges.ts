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
  /** The transaction with the user's edits. */
  transaction: TransactionInput
  /** The transaction before the user edited it. If missing, all fields of `transaction` count as edited. */
  read?: Partial<Transaction> | null
  /** The fields that the editor shows. Defaults to all fields of `transaction`. */
  shown?: readonly TransactionInputField[]
}

const getFieldNames = (fields: TransactionFields) => Object.keys(fields) as TransactionField[]

const getGroup = (field: string) => getFieldGroup('transaction', field)

/**
 * Returns the values of the fields, and of all fields that must be saved with them. For example, an amount is saved
 * with its currency and shares.
 */
function pickGroups(fields: readonly TransactionField[], values: TransactionFields) {
  const groups = new Set(fields.map(getGroup))
  if (groups.has('amount')) groups.add('shares')
  return Object.fromEntries(
    Object.entries(values).filter(([field]) => groups.has(getGroup(field))),
  ) as TransactionFields
}

/** Returns the names of the fields that the editor shows, including the tags that the user has removed. */
function findShownFields({ transaction, shown }: TransactionEdit, version: TransactionFields) {
  const isShown = (field: string) =>
    shown?.includes((field.startsWith('tag ') ? 'tags' : field) as TransactionInputField) ??
    (field.startsWith('tag ') ? 'tags' in transaction : field in transaction)
  return [
    ...new Set([...getFieldNames(toTransactionFields(transaction)), ...getFieldNames(version)]),
  ].filter(isShown)
}

/** Returns the shown fields whose edited value differs from the given version of the transaction. */
function findDifferingFields(edit: TransactionEdit, version: TransactionFields) {
  const editedValues = toTransactionFields(edit.transaction)
  return findShownFields(edit, version).filter(
    (field) => !isSameField(field, editedValues, version),
  )
}

/** Returns the values to send to the server. A removed tag has the value `false`. */
function getValues(
  transaction: TransactionVersion,
  edited: readonly TransactionField[],
): TransactionFields {
  const removed = edited.filter((field) => field.startsWith('tag ')).map((tag) => [tag, false])
  return { ...Object.fromEntries(removed), ...toTransactionFields(transaction) }
}

/** Editing one of these fields changes the shares of a bill, so the new shares must be sent, too. */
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
 * Returns the fields that the user has edited. Leaves out the unchanged fields, because another user may have changed
 * them in the meantime.
 */
export function findTransactionChanges(edit: TransactionEdit): TransactionFields {
  const { transaction, read, shown } = edit
  if (!read) return toTransactionFields(transaction)
  const changed = findDifferingFields(edit, toTransactionFields(read))
  // The form loads new jar amounts from the server each time, so they cannot be compared with `read`.
  if (shown?.includes('budgets') ?? 'budgets' in transaction) changed.push('budgets')
  // Unless the edit changes how the bill is divided, send the previous shares. For example, a new currency does not
  // change them.
  const isDivided = changed.some((field) => SPLIT_FIELDS.includes(field))
  const values = isDivided ? transaction : { ...transaction, ...getShares(read) }
  return pickGroups(changed, getValues(values, changed))
}

/**
 * Returns the fields that the user has changed back to their original values after an edit that is still pending.
 * Returns an amount together with its original shares.
 */
export function findRevertedFields(
  edit: TransactionEdit,
  pendingEdits: readonly TransactionFields[],
): TransactionFields {
  const { transaction, read } = edit
  if (!read) return {}
  const changes = findTransactionChanges(edit)
  const revertedFields = pendingEdits
    .flatMap((version) => findDifferingFields(edit, version).filter((field) => field in version))
    .filter((field) => !(field in changes))
  return pickGroups(
    revertedFields,
    getValues({ ...transaction, ...getShares(read) }, revertedFields),
  )
}
