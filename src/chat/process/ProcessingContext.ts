import type { ChatAnalyzer, MessageContext } from '@/chat/act/ChatAnalyzer'
import type { Correction } from '@/chat/understand/findCorrection'
import type { SharedMember } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'

/** The context in which a message is processed, and the actions that are possible there. */
export interface ProcessingContext {
  turn: MessageContext
  isGroup: boolean
  /** Whether the thread belongs to the global chat, which has no profile to record transactions in. */
  isGlobal: boolean
  /** Whether the profile has a server ledger. The server then writes some of the replies itself. */
  isOnServer: boolean
  /** Whether the user has left the profile or was removed from it. */
  isUserNotInProfile: boolean
  /**
   * The active members of the profile, including the user, and the former members whom the message names and whose
   * balance with the user is open.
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
   * Corrects the payment that the previous message recorded. Returns `nothing` if the correction is not about that
   * payment.
   */
  correctPayment: (correction: Correction) => Promise<ProcessingResult>
  /** Replies to a message without a request. Uses the default reply if the server has no better one. */
  replyToSmallTalk: (defaultReply: ChatMessage[]) => Promise<void>
  /** Ends the conversation in this thread. Conversations in other threads continue. */
  endConversation: () => void
  getDeactivatedMessage: () => ChatMessage[]
  /** Adds the payments of the message to the outbox before the first one is sent. */
  addPaymentsToOutbox: (count: number) => void
  onRecorded: () => void
  /** Loads the reply that the server has added to the thread. */
  loadReplies: () => void
}

/**
 * The result of processing a part of a message: no reply, a reply in the thread, or a reply that the server will add.
 */
export type ProcessingResult = 'nothing' | 'answered' | 'awaited'
