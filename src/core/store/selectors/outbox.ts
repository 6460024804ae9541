import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'
import type { CardChoice } from '@/core/store/slices/outbox'

export const getOutbox = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  (outbox) => outbox.messages,
)

/** Returns the messages that failed, which the user can send again. */
export const getFailedMessages = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  ({ messages, unanswered }) => {
    const ids = new Set(messages.map(({ message }) => message._id))
    const arrived = unanswered.filter(({ message }) => !ids.has(message._id))
    return [...arrived, ...messages].filter(({ isSending }) => !isSending)
  },
)

const findPayment = ({ outbox }: RootState, paymentId: string) =>
  outbox.payments.find(({ _id }) => _id === paymentId)

/** Whether the server has confirmed a payment. */
export const isPaymentRecorded = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.recordId !== undefined

/** Whether a payment was sent but not confirmed. The server may have recorded it anyway. */
export const isPaymentUnanswered = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.transaction !== undefined && !isPaymentRecorded(state, paymentId)

const NO_CHOICE: Omit<CardChoice, '_id'> = {}

/** Returns the user's input on the card of a message. */
export const getCardChoice = ({ outbox }: RootState, messageId: string) =>
  outbox.choices.find(({ _id }) => _id === messageId) ?? NO_CHOICE
