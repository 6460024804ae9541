import type { MessageType } from '../../src/core/constants/messageTypes.ts'
import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { activeMemberIds, isGroup, type Profile } from '../profiles/profile.ts'
import type { Part } from '../transactions/changes.ts'
import { involvedIn, type Transaction } from '../transactions/transaction.ts'
import { chatRecords, storeRecord } from './records.ts'
import { latestNewsOf, latestThreadAbout, threadRecords } from './threads.ts'
import { readHead } from './write.ts'

/** The card that shows a change: one value has a card of its own, what moves money anew the full one. */
function editKind(after: Transaction, parts: ReadonlySet<Part>): MessageType {
  if (parts.has('TYPE')) return 'EDIT_TRANSACTION'
  if (parts.has('AMOUNT') && after.type === 'GROUP_EXPENSE') return 'EDIT_TRANSACTION'
  const [part, another] = parts
  if (part && part !== 'TYPE' && !another) return `EDIT_TRANSACTION_${part}`
  return parts.has('RECIPIENT') ? 'EDIT_TRANSACTION' : 'EDIT_TRANSACTION_INFO'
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

/**
 * A family sees everything, a group's members what moves their money. Who left a group may still be
 * named in its bills, but hears of them no more.
 */
function readersOf({ actor, profile, before, after }: Event): string[] {
  const involved = [before, after].flatMap((transaction) => transaction ?? []).flatMap(involvedIn)
  const isConcerned = (id: string) => id === actor._id || !isGroup(profile) || involved.includes(id)
  return activeMemberIds(profile).filter(isConcerned)
}

/** Writes the event into the chat of everybody whom it concerns, where they last read of it. */
export function tellOfTransaction(event: Event): void {
  const { actor, profile, before, after, parts, threadId } = event
  const head = chatRecords.get(threadId)
  if (head && head.userId !== actor._id) refuse('Not allowed')

  const changed = parts ? editKind(after, parts) : 'ADD_TRANSACTION'
  const payloadType = after.isDeleted ? 'REMOVE_TRANSACTION' : changed
  for (const userId of readersOf(event)) {
    const askedIn = userId === actor._id ? threadId : undefined
    const headId = askedIn || latestThreadAbout(userId, after._id)
    storeRecord({
      userId,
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

/**
 * Answers in the thread where a change was asked for that changes nothing: mostly somebody else was quicker. The
 * latest news of the transaction once more says what it is now, and offers what can be changed in that.
 */
export function tellAgain(actor: Account, transaction: Transaction, threadId: string): void {
  const headId = readHead(actor, threadId)
  const news = latestNewsOf(actor._id, transaction._id)
  const [last] = threadRecords(actor._id, headId, { skip: 0, limit: 1 })
  // Whoever did not get the answer to a change of their own asks for it again.
  const isAnswered = news?.senderId === actor._id && news._id === last?._id
  if (!news || isAnswered) return
  const { createdAt: _, ...told } = news
  storeRecord({ ...told, _id: newId(), headId, isUserRead: true, edited: transaction })
}
