/**
 * Creates the id of a payment from the id of its message and its position in that message. The id stays the same
 * when the message is sent again, so that the payment is recorded only once.
 */
export const createPaymentId = (messageId: string, position: number) =>
  messageId.replaceAll('-', '').slice(0, 20) + position.toString(16).padStart(4, '0')
