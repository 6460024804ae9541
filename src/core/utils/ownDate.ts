const SECOND = 1000

/**
 * Of a payment that was asked for in the chat: the same on each of the user's devices and in every try. The
 * payments of one message have one after the other.
 */
export function toMillisecond(paymentId: string) {
  let sum = 0
  for (const character of paymentId) sum = (sum * 31 + character.charCodeAt(0)) % (SECOND - 1)
  // A whole second is what others send, who have none.
  return sum + 1
}

let lastMillisecond = Math.floor(Math.random() * SECOND)

/** Of a payment that a form records: those of a day stay in their order. */
export function nextMillisecond() {
  lastMillisecond = (lastMillisecond + 1) % SECOND
  return lastMillisecond
}

export const millisecondOf = (date: string | number) => new Date(date).getTime() % SECOND

/**
 * Days that were picked begin at midnight, and the payments of one sentence have one date. By a millisecond
 * of its own the server's lists tell a payment from others.
 */
export const toOwnDate = (date: number, millisecond: number) =>
  Math.floor(date / SECOND) * SECOND + millisecond
