import { readFields, readText } from './untyped.ts'

/** What a request says beside its operations. Other apps leave it out, and other servers pass it over. */
export interface Extensions {
  /** Where the caller's clocks stand: the offset in an operation's arguments is wrong for half of the year. */
  timeZone?: string
  /** The app's own id of the payment to be recorded, the same whenever it asks for that again. */
  paymentId?: string
  /** The app's own id of the change that is asked for. */
  changeId?: string
  /** Changes of the same thing that the app has asked for before, without an answer. */
  overtakes?: string[]
}

/** More than anybody tries in vain. */
const MOST_OVERTAKEN = 100

const readIds = (given: unknown) =>
  Array.isArray(given) ? given.slice(-MOST_OVERTAKEN).map(readText) : undefined

export function readExtensions(given: unknown): Extensions {
  const { timeZone, paymentId, changeId, overtakes } = readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
    changeId: changeId == null ? undefined : readText(changeId),
    overtakes: readIds(overtakes),
  }
}
