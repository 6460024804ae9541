import { getUnsent } from '@/core/store/selectors/outbox'
import { awaitAnswer, leaveUnanswered, notePayment } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import { sampleMessage, sampleTransaction } from '@/test/samples'
import { expectPayments, settlePayments } from './expectedPayments'
import { toPaymentId } from './toPaymentId'

const unsent = () => getUnsent(store.getState()).map(({ message }) => message._id)

test('a message is offered again until the cards of all its payments are there', () => {
  const message = sampleMessage('8f0c8d2e-5f7a-4c0e-9a52-0d6f3c1b7a11')
  store.dispatch(awaitAnswer({ userId: 'an', message, accountProfileId: 'home' }))
  expectPayments(message._id, 2)
  const tellOf = (position: number) => {
    const paid = { date: Date.UTC(2025, 0, 2) + position, amount: 30 }
    store.dispatch(notePayment({ _id: toPaymentId(message._id, position), transaction: paid }))
    store.dispatch(leaveUnanswered(message._id))
    const transaction = sampleTransaction(`record ${position}`, paid)
    const corrected = { ...transaction, date: 0, amount: 35 }
    const payload = { newValue: [corrected], oldValue: [transaction] }
    settlePayments([{ ...message, _id: 'card', type: 'EDIT_TRANSACTION', payload }])
  }
  tellOf(0)
  expect(unsent()).toEqual([message._id])
  tellOf(1)
  expect(unsent()).toEqual([])
})
