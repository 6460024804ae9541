import type { CardKind } from '@/core/constants/cardKinds'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
import type { SentParams } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

type Thread = ChatRouteParams['THREAD_CHAT']

/** What a card knows of the place where it stands, and what it can do there. */
export interface CardThread extends Pick<Thread, 'invitedType' | 'quickActionType'> {
  /** The first message of the open thread; none in a main chat. */
  chatHistoryId?: string
  /** The card stands in a thread, not in a main chat. */
  isThread: boolean
  /** The tab of the global chat is seen. */
  isGlobal: boolean
  /** Something newer has been said: a card offers its choices only while it is the newest. */
  isOldMessage: boolean
  /** No newer message tells of a payment: whatever else has been said since, words still change this one. */
  isLatestPayment: boolean
  /** The user has just left the thread of this message. */
  isFocus: boolean

  /** Sends a text as a message of the user's, and answers its id. */
  onSend: (text: string, params?: SentParams) => string
  /** Removes such a message if it could not be sent. */
  takeBack: (messageId: string) => void
  /** Shows messages at the end of the open list, and keeps them. */
  setMessages: (messages: ChatMessage[]) => void
  /** Whether the assistant is seen to type. */
  setTyping: (isTyping: boolean) => void
  /** Opens the thread of this message or, within it, posts the answer to an invitation. */
  goToThread: (
    invitedType?: Thread['invitedType'],
    quickActionType?: Thread['quickActionType'],
  ) => void
  /** `invitedType` and `quickActionType` have been acted on: the thread forgets them. */
  endOpeningAction: () => void
  /** On a profile of the device: the earlier cards of a changed transaction lose their buttons. */
  handleDisableTransaction: (changed: {
    transactionId: string
    editedMessage: ChatMessage[]
  }) => void
  /** The same for a deleted transaction. The thread is told of it. */
  handleDeleteTransaction: (transaction: Transaction) => void
}

export interface CardProps<Kind extends CardKind> {
  message: CardMessage<Kind>
  thread: CardThread
}
