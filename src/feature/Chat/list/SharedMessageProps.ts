import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'
import type { ChatMessage } from '@/core/types/chat'
import type { CardThread } from '@/feature/Chat/card/CardProps'

type MessageSpecificKeys = 'isOldMessage' | 'isLatestPayment' | 'isFocus' | 'goToThread'

/**
 * The data and actions that all messages on a chat screen share. They change only when the user
 * switches to another chat.
 */
export interface SharedMessageProps extends Omit<CardThread, MessageSpecificKeys> {
  /**
   * Opens the thread of a message. If the thread is already open, only sends the answer to an
   * invitation.
   */
  openThread: (message: ChatMessage, ...opening: Parameters<CardThread['goToThread']>) => void
  threadId?: string
  /** Whether the thread belongs to the global chat. */
  isGlobalThread: boolean
  /** Sends a failed message again. */
  sendAgain: (message: ChatMessage) => void
  /** The line above the new messages. Its position is measured, so that a button can scroll to it. */
  measureRef: RefObject<HostInstance | null>
  getOffSetMeasure: () => void
}
