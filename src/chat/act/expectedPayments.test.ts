/*
 * Runs a two-payment message through the real store: the message is queued, both payments are
 * noted, then a card arrives for one after the other. The message leaves the unsent list only once
 * both have a record id.
 */
import { getUnsent } from '@/core/store/selectors/outbox'
import { awaitAnswer, leaveUnanswered, notePayment } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import { expectPayments, settlePayments } from './expectedPayments'
import { toPaymentId } from './toPaymentId'

const getFailedIds = () => getUnsent(store.getState()).map(({ message }) => message._id)

test('lets the user send a message again until the cards of all its payments have arrived', () => {
  const message = sampleMessage('8f0c8d2e-5f7a-4c0e-9a52-0d6f3c1b7a11')
  store.dispatch(awaitAnswer({ userId: 'an', message, accountProfileId: 'home' }))
  expectPayments(message._id, 2)
  const showCard = (position: number) => {
    const payment = { date: Date.UTC(2025, 0, 2) + position, amount: 30 }
    store.dispatch(notePayment({ _id: toPaymentId(message._id, position), transaction: payment }))
    store.dispatch(leaveUnanswered(message._id))
    const transaction = sampleTransaction(`record ${position}`, payment)
    const corrected = { ...transaction, date: 0, amount: 35 }
    const payload = { newValue: [corrected], oldValue: [transaction] }
    settlePayments([{ ...message, _id: 'card', type: 'EDIT_TRANSACTION', payload }])
  }
  showCard(0)
  // The card matched the payment at position 0, but position 1 is noted without a record id, so
  // the message still counts as unfinished.
  expect(getFailedIds()).toEqual([message._id])
  showCard(1)
  expect(getFailedIds()).toEqual([])
})
