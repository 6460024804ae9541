import { readFields, readText } from './untyped.ts'

/** What a request says beside its operations. Other apps leave it out, and other servers pass it over. */
export interface Extensions {
  /** Where the caller's clocks stand: the offset in an operation's arguments is wrong for half of the year. */
  timeZone?: string
  /** The app's own id of the payment to be recorded, the same whenever it asks for that again. */
  paymentId?: string
}

export function readExtensions(given: unknown): Extensions {
  const { timeZone, paymentId } = readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
  }
}
