const SECOND = 1000

/**
 * Returns the milliseconds (1 to 999) for the date of a payment from the chat. They depend only on the
 * payment's id, so all devices and retries send the same date.
 */
export function getPaymentMillisecond(paymentId: string) {
  let sum = 0
  for (const character of paymentId) sum = (sum * 31 + character.charCodeAt(0)) % (SECOND - 1)
  // Never 0, because other clients send dates without milliseconds.
  return sum + 1
}

let lastMillisecond = Math.floor(Math.random() * SECOND)

/**
 * Returns the next millisecond for a payment that was entered in the form, so that payments on the same day
 * stay in order.
 */
export function getNextMillisecond() {
  lastMillisecond = (lastMillisecond + 1) % SECOND
  return lastMillisecond
}

export const getMillisecond = (date: string | number) => new Date(date).getTime() % SECOND

/**
 * Replaces the milliseconds of a date. Payments often share the same date, such as midnight of the selected day.
 * Their milliseconds make it possible to find a specific payment in the server's lists.
 */
export const setMillisecond = (date: number, millisecond: number) =>
  Math.floor(date / SECOND) * SECOND + millisecond
