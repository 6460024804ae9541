import type { CardKind } from '@/core/constants/cardKinds'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
import type { CardMessageParams } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

type Thread = ChatRouteParams['THREAD_CHAT']

/** The context of a card: the state of its chat screen, and the actions that the card can use. */
export interface CardThread extends Pick<Thread, 'invitedType' | 'quickActionType'> {
  /** The id of the thread's first message. Undefined in the main chat. */
  chatHistoryId?: string
  isThread: boolean
  /** Whether the global chat is visible. */
  isGlobal: boolean
  /** Whether a newer message follows. The card then hides its buttons. */
  isOldMessage: boolean
  /**
   * Whether this is the newest payment in the chat. The user can correct it by text, even if other
   * messages follow.
   */
  isLatestPayment: boolean
  /** Whether to highlight the message, because the user has just returned from its thread. */
  isFocus: boolean

  /** Sends a text as the user's message, and returns the id of the message. */
  onSend: (text: string, params?: CardMessageParams) => string
  /**
   * Removes a message that was sent with `onSend`. Used if the action that the message announced
   * fails.
   */
  retractMessage: (messageId: string) => void
  /** Adds messages to the end of the open chat, and stores them. */
  setMessages: (messages: ChatMessage[]) => void
  /** Shows or hides the typing indicator. */
  setTyping: (isTyping: boolean) => void
  /**
   * Opens the thread of this message. If the thread is already open, only sends the answer to an
   * invitation.
   */
  goToThread: (
    invitedType?: Thread['invitedType'],
    quickActionType?: Thread['quickActionType'],
  ) => void
  /**
   * Call this after handling `invitedType` or `quickActionType`, so that the action does not run
   * again.
   */
  clearOpeningAction: () => void
  /**
   * Disables the older cards of an edited transaction, and adds a new card. Does nothing for
   * profiles on the server, because the server does this itself.
   */
  handleDisableTransaction: (changed: {
    transactionId: string
    editedMessage: ChatMessage[]
  }) => void
  /** Disables all cards of a deleted transaction, and adds a message about the deletion. */
  handleDeleteTransaction: (transaction: Transaction) => void
}

export interface CardProps<Kind extends CardKind> {
  message: CardMessage<Kind>
  thread: CardThread
}
