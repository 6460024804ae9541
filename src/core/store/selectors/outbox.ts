import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'
import type { CardChoice } from '@/core/store/slices/outbox'

export const getOutbox = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  (outbox) => outbox.messages,
)

/** What waits for the user to send it again. */
export const getUnsent = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  ({ messages, unanswered }) => {
    const ids = new Set(messages.map(({ message }) => message._id))
    const arrived = unanswered.filter(({ message }) => !ids.has(message._id))
    return [...arrived, ...messages].filter(({ isSending }) => !isSending)
  },
)

const findPayment = ({ outbox }: RootState, paymentId: string) =>
  outbox.payments.find(({ _id }) => _id === paymentId)

/** Whether the server has a payment, as far as this device knows. */
export const isPaymentRecorded = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.recordId !== undefined

/** Whether the server was asked for a payment and has not answered: it may have recorded it or not. */
export const isPaymentOpen = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.transaction !== undefined && !isPaymentRecorded(state, paymentId)

const NO_CHOICE: Omit<CardChoice, '_id'> = {}

/** What the user has made of the card of a message. */
export const getChoice = ({ outbox }: RootState, messageId: string) =>
  outbox.choices.find(({ _id }) => _id === messageId) ?? NO_CHOICE
