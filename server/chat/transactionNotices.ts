import type { MessageType } from '../../src/core/constants/messageTypes.ts'
import { type Account, accounts } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { activeMemberIds, type Profile } from '../profiles/profile.ts'
import type { Part } from '../transactions/changes.ts'
import { involvedIn, type Transaction } from '../transactions/transaction.ts'
import { chatRecords, storeRecord } from './records.ts'
import { latestThreadAbout } from './threads.ts'

/** The card that shows a change: one value has a card of its own, what moves money anew the full one. */
function editKind(after: Transaction, parts: ReadonlySet<Part>): MessageType {
  if (parts.has('TYPE')) return 'EDIT_TRANSACTION'
  if (parts.has('AMOUNT') && after.type === 'GROUP_EXPENSE') return 'EDIT_TRANSACTION'
  const [part, another] = parts
  if (part && part !== 'TYPE' && !another) return `EDIT_TRANSACTION_${part}`
  return parts.has('RECIPIENT') ? 'EDIT_TRANSACTION' : 'EDIT_TRANSACTION_INFO'
}

/** Whom a transaction concerns beside the person who wrote it. */
function readersOf(profile: Profile, before: Transaction | undefined, after: Transaction) {
  if (profile.profileType !== 'GROUP') return activeMemberIds(profile)
  return [...(before ? involvedIn(before) : []), ...involvedIn(after)]
}

interface Event {
  actor: Account
  profile: Profile
  before?: Transaction
  after: Transaction
  /** What somebody changed; empty for a new or a deleted transaction. */
  parts?: ReadonlySet<Part>
  /** The thread in which the actor asked for it. */
  threadId?: string | null
}

/** Writes the event into the chat of everybody whom it concerns, where they last read of it. */
export function tellOfTransaction({ actor, profile, before, after, parts, threadId }: Event): void {
  const head = chatRecords.get(threadId)
  if (head && head.userId !== actor._id) refuse('Not allowed')

  const changed = parts ? editKind(after, parts) : 'ADD_TRANSACTION'
  const payloadType = after.isDeleted ? 'REMOVE_TRANSACTION' : changed
  for (const readerId of new Set([actor._id, ...readersOf(profile, before, after)])) {
    if (accounts.get(readerId)?.isWiped !== false) continue
    const askedIn = readerId === actor._id ? threadId : undefined
    const headId = askedIn || latestThreadAbout(readerId, after._id)
    storeRecord({
      userId: readerId,
      accountProfileId: profile._id,
      senderId: actor._id,
      ...(headId && { headId }),
      transactionId: after._id,
      ...(before && { previous: before }),
      edited: after,
      // The card takes its headline only while the first text is empty.
      payload: { payloadType, texts: ['', JSON.stringify({ _id: after._id })] },
    })
  }
}
