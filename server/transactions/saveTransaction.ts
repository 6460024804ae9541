import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import { markAsDeleted } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { createId, deriveId } from '../base/secrets.ts'
import { now } from '../base/time.ts'
import { notifyMembersOfTransaction, repeatLatestNotice } from '../chat/transactionNotices.ts'
import { getJars } from '../jars/jars.ts'
import { updateJars } from '../jars/updateJars.ts'
import { warnMembersOfLowJar } from '../jars/warnMembersOfLowJar.ts'
import { requireReadableProfile, requireWritableProfile } from '../profiles/access.ts'
import { getMainCurrency, isGroupProfile, type Profile, profiles } from '../profiles/profile.ts'
import { updateStoredSums } from '../reports/storedSums.ts'
import { applyTransactionInput } from './applyTransactionInput.ts'
import {
  createEditDetail,
  type EditedField,
  findChangedFields,
  findFieldsChangedByUser,
} from './changes.ts'
import { type EditDetail, edits, getEditType } from './editHistory.ts'
import { pickLatestTransactionFields } from './pickLatestTransactionFields.ts'
import { requireDebt } from './requireDebt.ts'
import { type EditType, type Transaction, transactions } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

interface TransactionWrite {
  actor: Account
  profile: Profile
  before?: Transaction
  after: Transaction
  type: EditType
  detail?: EditDetail
  changedFields?: ReadonlySet<EditedField>
  /** The chat thread in which the user requested the change. Undefined if the user filled in a form. */
  threadId?: string | null
}

/** Stores a transaction and updates everything that depends on it: totals, edit history, chats and jars. */
function saveTransaction({ type, detail, ...write }: TransactionWrite): Transaction {
  const { actor, profile, before } = write
  const edit = { type, userId: actor._id, createdAt: now() }
  const after = { ...write.after, lastEdit: edit }
  transactions.put(after)
  updateStoredSums(before, after)
  edits.put({
    _id: createId(),
    transactionId: after._id,
    accountProfileId: profile._id,
    detail: detail ?? null,
    before: before ?? null,
    ...edit,
  })
  notifyMembersOfTransaction({ ...write, after })
  if (!isGroupProfile(profile)) {
    for (const jar of updateJars(profile, before, after))
      warnMembersOfLowJar(profile, jar, actor, after._id)
  }
  return after
}

/**
 * Returns the profile in which the user wants to record a transaction. Former members of a group may only send
 * money, so that they can pay back their debts.
 */
function requireProfileToRecord(
  actor: Account,
  { accountProfileId, type }: TransactionInput,
): Profile {
  const profile = requireReadableProfile(actor, accountProfileId)
  const isRepayment = profile.past && isGroupProfile(profile) && type === 'SEND_MONEY'
  return isRepayment ? profile : requireWritableProfile(actor, accountProfileId)
}

/**
 * Creates a transaction. If an earlier request with the same `paymentId` has already created it, returns the
 * existing one, so that a repeated request does not record the payment twice.
 */
export function createTransaction(
  actor: Account,
  input: TransactionInput,
  threadId?: string | null,
  paymentId?: string,
): Transaction {
  const profile = requireProfileToRecord(actor, input)
  const _id = paymentId ? deriveId(actor._id, profile._id, paymentId) : createId()
  const recorded = transactions.get(_id)
  if (recorded) return recorded
  const createdAt = now()
  const empty: Transaction = {
    _id,
    accountProfileId: profile._id,
    userId: actor._id,
    type: isGroupProfile(profile) ? 'GROUP_EXPENSE' : 'EXPENSE',
    category: '',
    amount: 0,
    currency: getMainCurrency(profile),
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
  const after = applyTransactionInput(profile, empty, input)
  if (profile.past) requireDebt(actor, profile, after)
  // Former members see an old version of the profile. Notify its present members.
  const current = profiles.get(profile._id) ?? profile
  return saveTransaction({ actor, profile: current, after, type: 'new', threadId })
}

/**
 * Whether the user may change these fields. In a group, members may edit
 * only the tags of transactions that another member recorded.
 */
function canEdit(
  actor: Account,
  profile: Profile,
  before: Transaction,
  changedFields: Set<EditedField>,
) {
  if (before.isDeleted) return false
  const hasOnlyTags = [...changedFields].every((field) => field === 'TAGS')
  return !isGroupProfile(profile) || before.userId === actor._id || hasOnlyTags
}

export function updateTransaction(
  actor: Account,
  id: string | null | undefined,
  input: TransactionInput,
  threadId?: string | null,
  extensions: Extensions = {},
): Transaction {
  const before = transactions.get(id) ?? refuse('Not found')
  const profile = requireWritableProfile(actor, before.accountProfileId)
  const after = applyTransactionInput(
    profile,
    before,
    pickLatestTransactionFields(before, input, extensions),
  )
  const changed = findChangedFields(before, after)
  if (!canEdit(actor, profile, before, changed)) refuse('Not allowed')
  if (changed.size === 0) {
    if (threadId) repeatLatestNotice(actor, before, threadId)
    return before
  }
  const changedFields = findFieldsChangedByUser(before, after, getJars(profile))
  const detail = createEditDetail(before, after, changedFields)
  return saveTransaction({
    actor,
    profile,
    before,
    after,
    type: getEditType(detail),
    detail,
    changedFields,
    threadId,
  })
}

export function deleteTransaction(actor: Account, id: string, extensions: Extensions = {}): void {
  const before = transactions.get(id) ?? refuse('Not found')
  const profile = requireWritableProfile(actor, before.accountProfileId)
  if (before.isDeleted) return
  if (isGroupProfile(profile) && before.userId !== actor._id) refuse('Not allowed')
  markAsDeleted(id, extensions)
  saveTransaction({ actor, profile, before, after: { ...before, isDeleted: true }, type: 'delete' })
}
