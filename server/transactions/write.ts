/*
 * Creates, changes and deletes transactions. Each of the three checks write access to the profile,
 * works out the new state, and hands it to saveTransaction, which does the storing for all of
 * them. Refusals come before that call, so a refused request leaves the transaction and its
 * history as they were. Creating returns early when the transaction exists already, and updating
 * or deleting does so when there is nothing to change.
 */
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { acceptDeletion } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { idFrom, newId } from '../base/secrets.ts'
import { now } from '../base/time.ts'
import { tellAgain, tellOfTransaction } from '../chat/transactionNotices.ts'
import { moveJars } from '../jars/effect.ts'
import { jarsOf } from '../jars/jars.ts'
import { warnOfLowJar } from '../jars/warning.ts'
import { writableProfile } from '../profiles/access.ts'
import { isGroup, mainCurrency, type Profile } from '../profiles/profile.ts'
import { moveSums } from '../reports/keptSums.ts'
import { changedParts, describeChanges, ownChanges, type Part } from './changes.ts'
import { type EditDetail, edits, editTypeOf } from './editHistory.ts'
import { applyInput } from './input.ts'
import { pickLatestValues } from './latestValues.ts'
import { type EditType, type Transaction, transactions } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

interface TransactionWrite {
  actor: Account
  profile: Profile
  before?: Transaction
  after: Transaction
  type: EditType
  detail?: EditDetail
  /**
   * Set by updates alone and passed on to the chat notice.
   */
  parts?: ReadonlySet<Part>
  /** The chat thread in which the user requested the change. */
  threadId?: string | null
}

/** Stores a transaction, and updates everything that depends on it: sums, history, chats and jars. */
function saveTransaction({ type, detail, ...write }: TransactionWrite): Transaction {
  const { actor, profile, before } = write
  // One edit object goes into both lastEdit and the history entry, so their times are equal.
  // toTransactionDetail relies on this: it keeps edits up to lastEdit.createdAt, and a later time
  // in the entry would hide the newest one.
  const edit = { type, userId: actor._id, createdAt: now() }
  const after = { ...write.after, lastEdit: edit }
  transactions.put(after)
  moveSums(before, after)
  edits.put({
    _id: newId(),
    transactionId: after._id,
    accountProfileId: profile._id,
    detail: detail ?? null,
    before: before ?? null,
    ...edit,
  })
  // `write.after` still carries the old lastEdit, so the stored version takes its place in the
  // notice.
  tellOfTransaction({ ...write, after })
  if (!isGroup(profile)) {
    for (const jar of moveJars(profile, before, after)) warnOfLowJar(profile, jar, actor, after._id)
  }
  return after
}

/**
 * Creates a transaction, or returns the one that an earlier request with the same `paymentId` has created. So a
 * repeated request neither records a payment twice nor undoes a later edit or deletion.
 */
export function createTransaction(
  actor: Account,
  input: TransactionInput,
  threadId?: string | null,
  paymentId?: string,
): Transaction {
  const profile = writableProfile(actor, input.accountProfileId)
  // The same three values lead to the same id, which is how a repeated request finds its
  // transaction. An empty paymentId counts as none.
  const _id = paymentId ? idFrom(actor._id, profile._id, paymentId) : newId()
  const recorded = transactions.get(_id)
  if (recorded) return recorded
  const createdAt = now()
  const empty: Transaction = {
    _id,
    accountProfileId: profile._id,
    userId: actor._id,
    type: isGroup(profile) ? 'GROUP_EXPENSE' : 'EXPENSE',
    category: '',
    amount: 0,
    currency: mainCurrency(profile),
    description: '',
    date: createdAt,
    createdAt,
    tags: [],
    searchText: '',
    budgets: [],
    splitFor: [],
    recipientId: null,
    isDeleted: false,
    everInvolved: [],
    lastEdit: { type: 'new', userId: actor._id, createdAt },
  }
  const after = applyInput(profile, empty, input)
  return saveTransaction({ actor, profile, after, type: 'new', threadId })
}

/**
 * Whether the user may make these changes. In a group, only the user who recorded a transaction may edit more
 * than tags.
 */
function canEdit(actor: Account, profile: Profile, before: Transaction, parts: Set<Part>) {
  if (before.isDeleted) return false
  // `every` is true for an empty set, so a group member who changes nothing passes, and
  // updateTransaction returns the transaction as it was.
  const hasOnlyTags = [...parts].every((part) => part === 'TAGS')
  return !isGroup(profile) || before.userId === actor._id || hasOnlyTags
}

export function updateTransaction(
  actor: Account,
  id: string | null | undefined,
  input: TransactionInput,
  threadId?: string | null,
  extensions: Extensions = {},
): Transaction {
  const before = transactions.get(id) ?? refuse('Not found')
  const profile = writableProfile(actor, before.accountProfileId)
  const after = applyInput(profile, before, pickLatestValues(before, input, extensions))
  const changed = changedParts(before, after)
  if (!canEdit(actor, profile, before, changed)) refuse('Not allowed')
  // Nothing is stored and no history entry arises, but a request from a chat thread still goes to
  // tellAgain.
  if (changed.size === 0) {
    if (threadId) tellAgain(actor, before, threadId)
    return before
  }
  // Permission was checked on everything that changed; the history and the notice use what
  // ownChanges returns.
  const parts = ownChanges(before, after, jarsOf(profile))
  const detail = describeChanges(before, after, parts)
  return saveTransaction({
    actor,
    profile,
    before,
    after,
    type: editTypeOf(detail),
    detail,
    parts,
    threadId,
  })
}

export function deleteTransaction(actor: Account, id: string, extensions: Extensions = {}): void {
  const before = transactions.get(id) ?? refuse('Not found')
  const profile = writableProfile(actor, before.accountProfileId)
  // Deleting twice is no error and adds no second history entry.
  if (before.isDeleted) return
  if (isGroup(profile) && before.userId !== actor._id) refuse('Not allowed')
  acceptDeletion(id, extensions)
  // The record stays in the store with its values and is only marked, so createTransaction still
  // finds it by its id when an old request is repeated.
  saveTransaction({ actor, profile, before, after: { ...before, isDeleted: true }, type: 'delete' })
}
