import type { ChatAnalyzer, Turn } from '@/chat/act/ChatAnalyzer'
import type { Correction } from '@/chat/understand/readCorrection'
import type { SharedMember } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'

/** Where a message is processed, and what the assistant can do there. */
export interface Processing {
  turn: Turn
  isGroup: boolean
  /** In a thread of the global chat, which belongs to no profile: there is nothing to record in. */
  isGlobal: boolean
  /** The server keeps the profile's records, and tells of some things itself. */
  isOnServer: boolean
  /** The user has left the profile, or was removed from it. */
  isUserNotInProfile: boolean
  /** Who takes part in a group. */
  members: readonly SharedMember[]
  /** Those of them whom the user can send money to. */
  others: readonly SharedMember[]
  /** The profile's main one. */
  currency: string

  assistant: ChatAnalyzer
  setTyping: (isTyping: boolean) => void
  /** Shows messages of the assistant's in the thread, and keeps them. */
  say: (messages: ChatMessage[]) => void
  /** Changes the payment before the message. Returns `nothing` if the correction is not about that payment. */
  correctPayment: (correction: Correction) => Promise<Outcome>
  /** Answers when the message asks for nothing: with this unless the server knows better. */
  answerSmallTalk: (usual: ChatMessage[]) => Promise<void>
  /** Of this thread: what runs in another one goes on. */
  endConversation: () => void
  getDeactivatedMessage: () => ChatMessage[]
  /** As many payments are about to be recorded on the server. */
  expectPayments: (count: number) => void
  onRecorded: () => void
  /** The server has put its answer into the thread. */
  bringAnswer: () => void
}

/**
 * What has come of a part of a message: nothing, an answer, or a wish that the server fulfils, whose
 * answer is on its way.
 */
export type Outcome = 'nothing' | 'answered' | 'awaited'
