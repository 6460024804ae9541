/*
 * Checks that additions, edits and deletions noted from outside the chat end up in the main chat
 * and in the right thread of the shared store. Each test notes a change, runs the faked timers so
 * that the delayed thread message arrives, and then inspects the newest main chat message and its
 * thread.
 */
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { persistor, store } from '@/core/store/store'
import { sampleTransaction } from '@/test/samples'
import { noteAddition, noteDeletion, noteEdit } from './noteTransaction'

jest.useFakeTimers()

const lunch = sampleTransaction('lunch')
const main = () => getMessages(store.getState())
/**
 * Gives undefined until the first delayed reply has created the thread entry, so timers have to
 * run before this is used.
 */
const thread = (messageId?: string) =>
  getThreadMessages(store.getState()).find((entry) => entry.messageId === messageId)?.messages

beforeAll(async () => {
  await persistor.restored
  store.dispatch(setSelectedAccountProfileId('home'))
})

test('the chat knows what was recorded outside of it, and follows every change in one thread', () => {
  noteAddition(lunch)
  expect(main()).toMatchObject([
    { type: 'ADD_INCOME', payload: { messageType: 'ADD_EXPENSE' }, processedTransactions: [lunch] },
  ])

  jest.runAllTimers()
  const dearer = { ...lunch, amount: 50_000 }
  noteEdit('info', lunch, dearer)
  jest.runAllTimers()
  const tagged = { ...dearer, tags: ['food'] }
  // The old version has no tags, which selects the "added" label expected below.
  noteEdit('tags', dearer, tagged)
  jest.runAllTimers()

  const [head] = main()
  // Edits find the recorded transaction by its id and go to that thread, so the main chat still
  // holds one message.
  expect(main()).toHaveLength(1)
  expect(head).toMatchObject({ threadMessageCount: 3, processedTransactions: [tagged] })
  // Threads list the newest message first, so the addition comes last.
  expect(thread(head?._id)).toMatchObject([
    { text: 'messagesReply.addedTagsSuccess', payload: { messageType: 'EDIT_TRANSACTION_TAGS' } },
    { text: 'messagesReply.editedTransactionInfo', payload: { oldValue: [lunch] } },
    { type: 'ADD_INCOME' },
  ])
})

test('what was deleted is not offered any more', () => {
  const snack = sampleTransaction('snack')
  noteAddition(snack)
  jest.runAllTimers()
  noteDeletion(snack)
  jest.runAllTimers()

  const [head] = main()
  // noteDeletion changes only the thread itself; the flag in the main chat comes from how the
  // store handles its dispatches.
  expect(head).toMatchObject({ processedTransactions: [{ isDeleted: true }] })
  expect(thread(head?._id)).toMatchObject([
    { text: 'messagesReply.deletedTransaction' },
    { payload: { newValue: [{ isDisabled: true, isDeleted: true }] } },
  ])
})

test('a change of what the chat does not know begins a thread', () => {
  const old = sampleTransaction('old')
  // This transaction was never noted, so no head is found and the edit note becomes the head of a
  // new thread.
  noteEdit('category', old, { ...old, category: 'play' })
  jest.runAllTimers()
  const [head] = main()
  expect(head).toMatchObject({
    threadMessageCount: 1,
    processedTransactions: [{ category: 'play' }],
  })
  expect(thread(head?._id)).toHaveLength(1)
})
