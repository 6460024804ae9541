/**
 * The id of a payment on the device: the same whenever its message is sent again, so that it is recorded
 * once. It begins as the message's own, a random UUID, and ends with the payment's position in it.
 */
export const toPaymentId = (messageId: string, position: number) =>
  messageId.replaceAll('-', '').slice(0, 20) + position.toString(16).padStart(4, '0')
