declare const isObjectId: unique symbol

/**
 * The id of a record: 24 lower-case hexadecimal digits. It is text, so it can be compared, kept in
 * another record and handed to a screen as it is; the type only says that it was made or checked here.
 */
export type ObjectId = string & { readonly [isObjectId]: true }

const hex = (value: number, digits: number) => value.toString(16).padStart(digits, '0')

/** Tells this run's ids from those that another run makes within the same second. */
const run = hex(Math.floor(Math.random() * 2 ** 40), 10)
let count = Math.floor(Math.random() * 2 ** 24)

export const ObjectId = {
  create(): ObjectId {
    count = (count + 1) % 2 ** 24
    return `${hex(Math.floor(Date.now() / 1000), 8)}${run}${hex(count, 6)}` as ObjectId
  },

  isValid: (value: unknown): value is ObjectId =>
    typeof value === 'string' && /^[0-9a-f]{24}$/.test(value),
}
