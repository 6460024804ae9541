import type { ChatAnalyzer, MessageContext } from '@/chat/act/ChatAnalyzer'
import type { Correction } from '@/chat/understand/findCorrection'
import type { SharedMember } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'

/** The data and functions that are needed to process a message. */
export interface ProcessingContext {
  turn: MessageContext
  isGroup: boolean
  /**
   * Whether the thread belongs to the global chat. This chat has no profile in which transactions could be recorded.
   */
  isGlobal: boolean
  /** Whether the profile's records are on the server. If so, the server writes some of the replies itself. */
  isOnServer: boolean
  /** Whether the user has left the profile or was removed from it. */
  isUserNotInProfile: boolean
  /**
   * The active members of the profile, including the user. If the message names a former member who has an open
   * balance with the user, this member is also included.
   */
  members: readonly SharedMember[]
  /** The same members without the user. */
  others: readonly SharedMember[]
  /** The code of the profile's main currency. */
  currency: string

  assistant: ChatAnalyzer
  setTyping: (isTyping: boolean) => void
  /** Adds replies to the thread and saves them. */
  postMessages: (messages: ChatMessage[]) => void
  /**
   * Corrects the payment in the user's previous message. Returns `nothing` if the correction does not refer to it.
   */
  correctPayment: (correction: Correction) => Promise<ProcessingResult>
  /** Replies to small talk. Uses the default reply if the server has no better one. */
  replyToSmallTalk: (defaultReply: ChatMessage[]) => Promise<void>
  /** Ends the conversation in this thread. Conversations in other threads continue. */
  endConversation: () => void
  getDeactivatedMessage: () => ChatMessage[]
  /** Adds all payments of the message to the outbox. Call this before sending the first payment. */
  addPaymentsToOutbox: (count: number) => void
  onRecorded: () => void
  /** Loads the reply that the server has added to the thread. */
  loadReplies: () => void
}

/** The result of processing a part of a message. `awaited` means that the server will add the reply to the thread. */
export type ProcessingResult = 'nothing' | 'answered' | 'awaited'
