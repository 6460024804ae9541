/**
 * Creates the id of a payment from its message's id and its position in the message. When the message is sent again,
 * the id is the same, so that the payment is recorded only once.
 */
export const createPaymentId = (messageId: string, position: number) =>
  messageId.replaceAll('-', '').slice(0, 20) + position.toString(16).padStart(4, '0')
