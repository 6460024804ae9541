import { selectedProfileId } from '@/core/store/selectedProfileId'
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
import { changeThread } from './changeThread'
import { additionNote, deletionNote, editNote, type NotedEdit } from './transactionNotes'

// The chat of a profile on the device lives on the device alone: what is recorded outside of the chat
// has to be written into it here. On the server's profiles the server does so.

/** A message is seen in the main chat first, then counted in its thread. */
const THREAD_DELAY = 500

const post = (message: ChatMessage) =>
  store.dispatch(
    sendMessageFreeProfile({ accountProfileId: selectedProfileId(), message: [message] }),
  )

function reply(messageId: string, message: ChatMessage) {
  const accountProfileId = selectedProfileId()
  setTimeout(
    () =>
      store.dispatch(
        sendThreadMessageFreeProfile({ accountProfileId, messageId, message: [message] }),
      ),
    THREAD_DELAY,
  )
}

export function noteAddition(transaction: Transaction) {
  const note = additionNote(transaction, getUserInfo(store.getState()))
  post(note)
  reply(note._id, note)
}

/** The first message of the thread in which the transaction was recorded. */
const findHead = (transaction: Transaction) =>
  getMessages(store.getState()).find(({ processedTransactions }) =>
    processedTransactions?.some(({ _id }) => String(_id) === String(transaction._id)),
  )

/** Goes into the thread in which the transaction was recorded or, without one, begins a thread. */
export function noteEdit(edited: NotedEdit, before: Transaction, after: Transaction) {
  const note = editNote(edited, before, after)
  const parent = findHead(after)
  if (!parent) {
    post({
      ...note,
      processedTransactions: [after],
      threadMessageCount: 1,
      threadSummary: TranslateService.translateText(note.text),
    })
  }
  reply(parent?._id ?? note._id, note)
}

/**
 * Brings the thread in which a transaction was recorded up to date after an edit in another thread: its cards lose
 * their buttons, and the main chat shows the transaction as it is now.
 */
export function refreshRecordedThread(transaction: Transaction) {
  const head = findHead(transaction)
  if (!head) return
  const { _id } = transaction
  changeThread(head._id, (messages) => formattedMessagesEdited({ messages, transactionId: _id }))
  const processedTransactions = head.processedTransactions?.map((recorded) =>
    recorded._id === _id ? transaction : recorded,
  )
  const messages = getMessages(store.getState()).map((message) =>
    message === head ? { ...head, processedTransactions } : message,
  )
  store.dispatch(updateMessages({ accountProfileId: selectedProfileId(), messages }))
}

/** A transaction that the chat does not know leaves nothing to say there. */
export function noteDeletion(transaction: Transaction) {
  const head = findHead(transaction)
  if (!head) return
  changeThread(head._id, (messages) => formattedMessagesDeleted(messages, transaction))
  reply(head._id, deletionNote(transaction))
}
