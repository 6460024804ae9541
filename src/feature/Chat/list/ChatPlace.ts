import type { ChatMessage } from '@/core/types/chat'
import type { CardThread } from '@/feature/Chat/card/CardProps'

/** What all messages of a screen share. It changes only when another chat is looked at. */
export interface ChatPlace
  extends Pick<
    CardThread,
    | 'chatHistoryId'
    | 'isThread'
    | 'isGlobal'
    | 'invitedType'
    | 'quickActionType'
    | 'onSend'
    | 'setMessages'
    | 'setTyping'
    | 'endOpeningAction'
    | 'handleDisableTransaction'
    | 'handleDeleteTransaction'
  > {
  /** Opens the thread of a message or, within it, posts the answer to an invitation. */
  openThread: (message: ChatMessage, ...opening: Parameters<CardThread['goToThread']>) => void
}
