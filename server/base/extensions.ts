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
  /** Of what is always sent whole: the fields that are changed, each with the values that it may have had. */
  replaces?: Record<string, unknown[]>
}

/** More than anybody tries in vain. */
const MOST_TRIES = 100

const readList = (given: unknown): unknown[] =>
  Array.isArray(given) ? given.slice(-MOST_TRIES) : []

const readLists = (given: unknown) =>
  Object.fromEntries(
    Object.entries(readFields(given)).map(([name, list]) => [name, readList(list)]),
  )

export function readExtensions(given: unknown): Extensions {
  const { timeZone, paymentId, changeId, overtakes, replaces } = readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
    changeId: changeId == null ? undefined : readText(changeId),
    overtakes: readList(overtakes).map(readText),
    replaces: replaces == null ? undefined : readLists(replaces),
  }
}
