/*
 * Follows a message with two payments through the shared store, from queueing to the cards that
 * show its transactions. The message must stay among the failed ones until both payments are
 * marked as recorded.
 */
import { getFailedMessages } from '@/core/store/selectors/outbox'
import {
  addUnprocessedMessage,
  markProcessingFailed,
  saveSentPayment,
} from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import { createSampleMessage, createSampleTransaction } from '@/test/samples'
import { createPaymentId } from './createPaymentId'
import { addPaymentsToOutbox, markShownPaymentsAsRecorded } from './outboxPayments'

const getFailedIds = () => getFailedMessages(store.getState()).map(({ message }) => message._id)

test('lets the user send a message again until the cards of all its payments have arrived', () => {
  const message = createSampleMessage('8f0c8d2e-5f7a-4c0e-9a52-0d6f3c1b7a11')
  store.dispatch(addUnprocessedMessage({ userId: 'an', message, accountProfileId: 'home' }))
  addPaymentsToOutbox(message._id, 2)
  const showCard = (position: number) => {
    // The position shifts the date by a millisecond. Since both amounts are 30, the date alone
    // ties a card to its payment.
    const payment = { date: Date.UTC(2025, 0, 2) + position, amount: 30 }
    store.dispatch(
      saveSentPayment({ _id: createPaymentId(message._id, position), transaction: payment }),
    )
    store.dispatch(markProcessingFailed(message._id))
    const transaction = createSampleTransaction(`record ${position}`, payment)
    // The edit changes date and amount, so only the old value on the card can match the payment.
    const corrected = { ...transaction, date: 0, amount: 35 }
    const payload = { newValue: [corrected], oldValue: [transaction] }
    markShownPaymentsAsRecorded([{ ...message, _id: 'card', type: 'EDIT_TRANSACTION', payload }])
  }
  showCard(0)
  expect(getFailedIds()).toEqual([message._id])
  showCard(1)
  expect(getFailedIds()).toEqual([])
})
