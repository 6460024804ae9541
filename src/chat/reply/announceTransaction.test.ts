/*
 * Runs the announce functions against the real store and reads the results back through the
 * caching selectors. The tests share that store, so the main chat keeps its messages from one test
 * to the next, and each test reads the newest message, which comes first. Timers are faked, so a
 * message reaches its thread only when a test runs them.
 */
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { persistor, store } from '@/core/store/store'
import { createSampleTransaction } from '@/test/samples'
import {
  announceDeletedTransaction,
  announceEditedTransaction,
  announceNewTransaction,
} from './announceTransaction'

jest.useFakeTimers()

const lunch = createSampleTransaction('lunch')
const getMainChat = () => getMessages(store.getState())
const getThread = (messageId?: string) =>
  getThreadMessages(store.getState()).find((entry) => entry.messageId === messageId)?.messages

beforeAll(async () => {
  await persistor.restored
  store.dispatch(setSelectedAccountProfileId('home'))
})

test('adds a message about a new transaction, and its edits to the same thread', () => {
  announceNewTransaction(lunch)
  // Checked before any timer runs, because the main chat is updated synchronously. The type is
  // ADD_INCOME even for an expense; only the payload's messageType tells them apart.
  expect(getMainChat()).toMatchObject([
    { type: 'ADD_INCOME', payload: { messageType: 'ADD_EXPENSE' }, processedTransactions: [lunch] },
  ])

  jest.runAllTimers()
  const edited = { ...lunch, amount: 50_000 }
  announceEditedTransaction('info', lunch, edited)
  jest.runAllTimers()
  const tagged = { ...edited, tags: ['food'] }
  // Passes the already edited version as the old one. Its tags are empty, so the label is the one
  // for added tags, not changed tags.
  announceEditedTransaction('tags', edited, tagged)
  jest.runAllTimers()

  const [firstMessage] = getMainChat()
  expect(getMainChat()).toHaveLength(1)
  // The count is 3: the addition and two edits.
  expect(firstMessage).toMatchObject({ threadMessageCount: 3, processedTransactions: [tagged] })
  expect(getThread(firstMessage?._id)).toMatchObject([
    { text: 'messagesReply.addedTagsSuccess', payload: { messageType: 'EDIT_TRANSACTION_TAGS' } },
    { text: 'messagesReply.editedTransactionInfo', payload: { oldValue: [lunch] } },
    { type: 'ADD_INCOME' },
  ])
})

test('disables the card of a deleted transaction', () => {
  const snack = createSampleTransaction('snack')
  announceNewTransaction(snack)
  // The thread must exist before the deletion, since updateCachedThread skips a thread that is not
  // cached and no card would be disabled.
  jest.runAllTimers()
  announceDeletedTransaction(snack)
  jest.runAllTimers()

  const [firstMessage] = getMainChat()
  expect(firstMessage).toMatchObject({ processedTransactions: [{ isDeleted: true }] })
  expect(getThread(firstMessage?._id)).toMatchObject([
    { text: 'messagesReply.deletedTransaction' },
    { payload: { newValue: [{ isDisabled: true, isDeleted: true }] } },
  ])
})

test('starts a thread for the edit of a transaction that the chat does not contain', () => {
  const old = createSampleTransaction('old')
  announceEditedTransaction('category', old, { ...old, category: 'play' })
  jest.runAllTimers()
  const [firstMessage] = getMainChat()
  expect(firstMessage).toMatchObject({
    threadMessageCount: 1,
    processedTransactions: [{ category: 'play' }],
  })
  // The edit is posted with a count of 1 and then sent to its own thread, where it must appear
  // just once.
  expect(getThread(firstMessage?._id)).toHaveLength(1)
})
