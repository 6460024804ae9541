import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
  updateMessages,
} from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { formattedMessagesDeleted, formattedMessagesEdited } from '@/core/utils/chatMessages'
import {
  createAdditionMessage,
  createDeletionReply,
  createEditMessage,
  type LocalEditType,
} from './transactionReplies'
import { updateCachedThread } from './updateCachedThread'

// These functions add messages to the chat when a transaction was recorded, edited or deleted elsewhere in the app.
// They are only for local ledgers. In other chats, the server adds these messages.

/** The delay between adding a message to the main chat and adding it to its thread, in milliseconds. */
const THREAD_DELAY = 500

const postToMainChat = (message: ChatMessage) =>
  store.dispatch(
    sendMessageFreeProfile({ accountProfileId: getSelectedProfileId(), message: [message] }),
  )

function postToThread(messageId: string, message: ChatMessage) {
  const accountProfileId = getSelectedProfileId()
  setTimeout(
    () =>
      store.dispatch(
        sendThreadMessageFreeProfile({ accountProfileId, messageId, message: [message] }),
      ),
    THREAD_DELAY,
  )
}

/** Adds a message about a new transaction to the main chat. The message starts its own thread. */
export function announceNewTransaction(transaction: Transaction) {
  const message = createAdditionMessage(transaction, getUserInfo(store.getState()))
  postToMainChat(message)
  postToThread(message._id, message)
}

/** Returns the first message of the thread in which a transaction was recorded. */
const findFirstMessage = (transaction: Transaction) =>
  getMessages(store.getState()).find(({ processedTransactions }) =>
    processedTransactions?.some(({ _id }) => String(_id) === String(transaction._id)),
  )

/**
 * Adds a message about an edited transaction to the thread in which the transaction was recorded. If there is no such
 * thread, the message starts a new one.
 */
export function announceEditedTransaction(
  editType: LocalEditType,
  before: Transaction,
  after: Transaction,
) {
  const message = createEditMessage(editType, before, after)
  const firstMessage = findFirstMessage(after)
  if (!firstMessage) {
    postToMainChat({
      ...message,
      processedTransactions: [after],
      threadMessageCount: 1,
      threadSummary: TranslateService.translateText(message.text),
    })
  }
  postToThread(firstMessage?._id ?? message._id, message)
}

/**
 * After a transaction was edited in one thread, updates the thread in which it was recorded. The cards there are
 * disabled, and the main chat shows the edited transaction.
 */
export function updateThreadOfTransaction(transaction: Transaction) {
  const firstMessage = findFirstMessage(transaction)
  if (!firstMessage) return
  const { _id } = transaction
  updateCachedThread(firstMessage._id, (messages) =>
    formattedMessagesEdited({ messages, transactionId: _id }),
  )
  const processedTransactions = firstMessage.processedTransactions?.map((recorded) =>
    recorded._id === _id ? transaction : recorded,
  )
  const messages = getMessages(store.getState()).map((message) =>
    message === firstMessage ? { ...firstMessage, processedTransactions } : message,
  )
  store.dispatch(updateMessages({ accountProfileId: getSelectedProfileId(), messages }))
}

/**
 * Adds a message about a deleted transaction to the thread in which the transaction was recorded. Does nothing if
 * there is no such thread.
 */
export function announceDeletedTransaction(transaction: Transaction) {
  const firstMessage = findFirstMessage(transaction)
  if (!firstMessage) return
  updateCachedThread(firstMessage._id, (messages) =>
    formattedMessagesDeleted(messages, transaction),
  )
  postToThread(firstMessage._id, createDeletionReply(transaction))
}
