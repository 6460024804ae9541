/*
 * Runs loadMissedReplies against the server double with one cached thread, and checks that a reply
 * arrives without the first message losing its cached transactions.
 */
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getThreadMessages } from '@/core/store/selectors/caching'
import { updateThreadMessages } from '@/core/store/slices/caching'
import { store } from '@/core/store/store'
import { CREATE_CHAT_MESSAGE } from '@/data/chat/documents'
import { CREATE_TRANSACTION } from '@/data/transaction/documents'
import { createSampleMessage, createSampleTransaction } from '@/test/samples'
import { setUpFamily } from '@/test/setUpFamily'
import { loadMissedReplies } from './loadMissedReplies'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

test('adds the replies to a thread, and keeps the transactions that its first message shows', async () => {
  await setUpFamily()
  // While the live connection is alive, loadMissedReplies returns before it requests anything, so
  // the connection has to count as down here.
  jest.spyOn(meteorCore.client, 'isAlive').mockResolvedValue(false)
  const accountProfileId = getSelectedProfileId()
  const coffee = {
    ...createSampleMessage('coffee'),
    processedTransactions: [createSampleTransaction('coffee')],
  }
  // Only this cached copy holds the transactions. The thread records lack them, so loadThread has
  // to take them from here.
  store.dispatch(updateThreadMessages({ messageId: 'coffee', messages: [coffee] }))
  const chatMessages = [{ _id: 'coffee', accountProfileId, payload: [{ texts: ['Coffee 30k'] }] }]
  await client.request(CREATE_CHAT_MESSAGE, { chatMessages })
  const transaction = { accountProfileId, type: 'EXPENSE', amount: 30_000 }
  await client.request(CREATE_TRANSACTION, { transaction, chatHistoryId: 'coffee' })

  await loadMissedReplies('coffee')
  const [thread] = getThreadMessages(store.getState())
  // The newest message comes first, so the reply is at index 0 and the message that began the
  // thread at index 1. The reply's content does not matter here, only that it exists.
  expect(thread?.messages).toMatchObject([{}, { _id: 'coffee', text: 'Coffee 30k' }])
  expect(thread?.messages[1]?.processedTransactions).toEqual(coffee.processedTransactions)
})
