import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { sendMessageFreeProfile, sendThreadMessageFreeProfile } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { additionNote, editNote, type NotedEdit } from './transactionNotes'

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

/** Goes into the thread in which the transaction was recorded or, without one, begins a thread. */
export function noteEdit(edited: NotedEdit, before: Transaction, after: Transaction) {
  const note = editNote(edited, before, after)
  const parent = getMessages(store.getState()).find(({ processedTransactions }) =>
    processedTransactions?.some(({ _id }) => String(_id) === String(after._id)),
  )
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
