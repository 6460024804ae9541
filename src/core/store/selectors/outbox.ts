import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'
import type { CardChoice } from '@/core/store/slices/outbox'

export const getUndeliveredMessages = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  (outbox) => outbox.messages,
)

/** Returns messages that could not be sent or processed. The user can send them again. */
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

/** Whether the server has confirmed that it recorded a payment. */
export const isPaymentRecorded = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.recordId !== undefined

/** Whether a payment was sent to the server but not confirmed. The server may have recorded it anyway. */
export const isPaymentUnanswered = (state: RootState, paymentId: string) =>
  findPayment(state, paymentId)?.transaction !== undefined && !isPaymentRecorded(state, paymentId)

const NO_CHOICE: Omit<CardChoice, '_id'> = {}

/** Returns what the user has entered on a message's card, such as the shares of a bill. */
export const getCardChoice = ({ outbox }: RootState, messageId: string) =>
  outbox.choices.find(({ _id }) => _id === messageId) ?? NO_CHOICE
