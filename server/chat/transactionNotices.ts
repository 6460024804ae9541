import type { MessageType } from '../../src/core/constants/messageTypes.ts'
import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { createId } from '../base/secrets.ts'
import { getActiveMemberIds, isGroupProfile, type Profile } from '../profiles/profile.ts'
import { getProfileSeenBy } from '../profiles/snapshots.ts'
import type { EditedField } from '../transactions/changes.ts'
import { getInvolvedMemberIds, type Transaction } from '../transactions/transaction.ts'
import { chatRecords, storeChatRecord } from './records.ts'
import { requireOwnThread } from './storeMessages.ts'
import { findLatestNotice, findLatestThreadId, readThreadMessages } from './threads.ts'

/**
 * Returns the message type for an edit. It tells the app to show either
 * the one changed value or the whole transaction.
 */
function getEditMessageType(
  after: Transaction,
  changedFields: ReadonlySet<EditedField>,
): MessageType {
  if (changedFields.has('TYPE')) return 'EDIT_TRANSACTION'
  if (changedFields.has('AMOUNT') && after.type === 'GROUP_EXPENSE') return 'EDIT_TRANSACTION'
  const [field, another] = changedFields
  if (field && field !== 'TYPE' && !another) return `EDIT_TRANSACTION_${field}`
  return changedFields.has('RECIPIENT') ? 'EDIT_TRANSACTION' : 'EDIT_TRANSACTION_INFO'
}

interface TransactionEvent {
  actor: Account
  profile: Profile
  before?: Transaction
  after: Transaction
  /** The fields that the user has changed. Undefined if the transaction was created or deleted. */
  changedFields?: ReadonlySet<EditedField>
  /** The chat thread in which the user requested the change. Undefined if the user filled in a form. */
  threadId?: string | null
}

/** Returns the sender and the recipient of a transfer if they had already left the group. */
function findFormerMembers(profile: Profile, transfer: Transaction): string[] {
  if (transfer.type !== 'SEND_MONEY') return []
  return getInvolvedMemberIds(transfer).filter((id) => {
    const { past } = getProfileSeenBy(id, profile)
    return past && transfer.createdAt > past.until
  })
}

/**
 * Returns the ids of the members to notify. In a family, these are all active
 * members. In a group, they are the members who paid, owe or received money.
 * Former members are only notified of money that they sent or received after they left.
 */
function findMembersToNotify({ actor, profile, before, after }: TransactionEvent): string[] {
  const versions = [before, after].flatMap((transaction) => transaction ?? [])
  const involved = versions.flatMap(getInvolvedMemberIds)
  const isConcerned = (id: string) =>
    id === actor._id || !isGroupProfile(profile) || involved.includes(id)
  const formerMembers = versions.flatMap((version) => findFormerMembers(profile, version))
  return [...new Set([...getActiveMemberIds(profile).filter(isConcerned), ...formerMembers])]
}

/**
 * Notifies members that a transaction was created, edited or deleted. If a member's chat already has a thread
 * about the transaction, the notice is added to this thread.
 */
export function notifyMembersOfTransaction(event: TransactionEvent): void {
  const { actor, profile, before, after, changedFields, threadId } = event
  const head = chatRecords.get(threadId)
  if (head && head.userId !== actor._id) refuse('Not allowed')

  const writtenType = changedFields ? getEditMessageType(after, changedFields) : 'ADD_TRANSACTION'
  const payloadType = after.isDeleted ? 'REMOVE_TRANSACTION' : writtenType
  for (const userId of findMembersToNotify(event)) {
    const requestThreadId = userId === actor._id ? threadId : undefined
    const headId = requestThreadId || findLatestThreadId(userId, after._id)
    storeChatRecord({
      userId,
      accountProfileId: profile._id,
      senderId: actor._id,
      ...(headId && { headId }),
      transactionId: after._id,
      ...(before && { previous: before }),
      edited: after,
      // The first text is empty, because it would replace the headline of the card.
      payload: { payloadType, texts: ['', JSON.stringify({ _id: after._id })] },
    })
  }
}

/**
 * Replies to an edit in the chat that changes nothing, usually because another member has already made it.
 * Shows the latest notice about the transaction again, so that the user can continue to edit it.
 */
export function repeatLatestNotice(
  actor: Account,
  transaction: Transaction,
  threadId: string,
): void {
  const headId = requireOwnThread(actor, threadId)
  const latestNotice = findLatestNotice(actor._id, transaction._id)
  const [last] = readThreadMessages(actor._id, headId, { skip: 0, limit: 1 })
  // If the app has repeated the request, this notice is already at the end of the thread.
  const isAnswered = latestNotice?.senderId === actor._id && latestNotice._id === last?._id
  if (!latestNotice || isAnswered) return
  const { createdAt: _, ...notice } = latestNotice
  storeChatRecord({ ...notice, _id: createId(), headId, isUserRead: true, edited: transaction })
}
