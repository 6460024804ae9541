/*
 * Checks that closing a tab fails the pending messages of that tab alone, although all tabs share
 * the outbox.
 */
import { getFailedMessages } from '@/core/store/selectors/outbox'
import { addUndeliveredMessage, addUnprocessedMessage } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import { createSampleMessage } from '@/test/samples'
import { markAsSentInThisTab, markMessagesFromThisTabAsFailed } from './outbox'

test('marks only its own pending messages as failed when a tab closes', () => {
  for (const id of ['here', 'in another tab']) {
    const entry = { userId: 'an', message: createSampleMessage(id), accountProfileId: 'home' }
    // Each message waits in both lists, as one not yet delivered and not yet answered.
    store.dispatch(addUnprocessedMessage(entry))
    store.dispatch(addUndeliveredMessage(entry))
  }
  // Only this id is registered, so the other counts as foreign.
  markAsSentInThisTab('here')
  markMessagesFromThisTabAsFailed()
  expect(getFailedMessages(store.getState()).map(({ message }) => message._id)).toEqual(['here'])
})
