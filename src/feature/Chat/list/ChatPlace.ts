import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'
import type { ChatMessage } from '@/core/types/chat'
import type { CardThread } from '@/feature/Chat/card/CardProps'

type OfEachMessage = 'isOldMessage' | 'isLatestPayment' | 'isFocus' | 'goToThread'

/** What all messages of a screen share. It changes only when another chat is looked at. */
export interface ChatPlace extends Omit<CardThread, OfEachMessage> {
  /** Opens the thread of a message or, within it, posts the answer to an invitation. */
  openThread: (message: ChatMessage, ...opening: Parameters<CardThread['goToThread']>) => void
  /** Under which the open thread is kept. */
  threadId?: string
  /** The thread belongs to the global chat. */
  isGlobalThread: boolean
  /** For a message that did not reach the server. */
  sendAgain: (message: ChatMessage) => void
  /** The divider of new messages is measured, so that a notice can lead to it. */
  measureRef: RefObject<HostInstance | null>
  getOffSetMeasure: () => void
}
