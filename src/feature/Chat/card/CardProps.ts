import type { CardKind } from '@/core/constants/cardKinds'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
import type { CardMessageParams } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

type Thread = ChatRouteParams['THREAD_CHAT']

/** The state of the chat screen that contains a card, and the actions that cards can use. */
export interface CardThread extends Pick<Thread, 'invitedType' | 'quickActionType'> {
  /** The id of the thread's first message. Undefined in the main chat. */
  chatHistoryId?: string
  /** Whether the card is in a thread, not in the main chat. */
  isThread: boolean
  /** Whether the global chat is visible. */
  isGlobal: boolean
  /** Whether there is a newer message. A card only shows its buttons while it is the newest message. */
  isOldMessage: boolean
  /**
   * Whether no newer card shows a payment. The user can then correct this payment by text, even if
   * other messages have followed.
   */
  isLatestPayment: boolean
  /** Whether the user has just left the thread of this message. The message is then highlighted. */
  isFocus: boolean

  /** Sends a text as the user's message, and returns the id of the message. */
  onSend: (text: string, params?: CardMessageParams) => string
  /** Removes a message that was sent with `onSend` if the action that it announced has failed. */
  retractMessage: (messageId: string) => void
  /** Adds messages to the end of the open list, and stores them. */
  setMessages: (messages: ChatMessage[]) => void
  /** Shows or hides the typing indicator. */
  setTyping: (isTyping: boolean) => void
  /** Opens the thread of this message. In the open thread, sends the answer to an invitation instead. */
  goToThread: (
    invitedType?: Thread['invitedType'],
    quickActionType?: Thread['quickActionType'],
  ) => void
  /** Clears `invitedType` and `quickActionType` after they have been handled. */
  clearOpeningAction: () => void
  /**
   * Disables the earlier cards of an edited transaction, and adds the new one. Does nothing for
   * profiles on the server, which does this itself.
   */
  handleDisableTransaction: (changed: {
    transactionId: string
    editedMessage: ChatMessage[]
  }) => void
  /** Disables the earlier cards of a deleted transaction, and adds a message about the deletion. */
  handleDeleteTransaction: (transaction: Transaction) => void
}

export interface CardProps<Kind extends CardKind> {
  message: CardMessage<Kind>
  thread: CardThread
}
