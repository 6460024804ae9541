declare const isObjectId: unique symbol

/**
 * The id of a record: 24 lower-case hexadecimal digits. The type prevents other strings from being used as ids.
 */
export type ObjectId = string & { readonly [isObjectId]: true }

const toHex = (value: number, digits: number) => value.toString(16).padStart(digits, '0')

/** Keeps ids unique when several devices or tabs create records in the same second. */
const randomPart = toHex(Math.floor(Math.random() * 2 ** 40), 10)
let count = Math.floor(Math.random() * 2 ** 24)

export const ObjectId = {
  create(): ObjectId {
    count = (count + 1) % 2 ** 24
    return `${toHex(Math.floor(Date.now() / 1000), 8)}${randomPart}${toHex(count, 6)}` as ObjectId
  },

  isValid: (value: unknown): value is ObjectId =>
    typeof value === 'string' && /^[0-9a-f]{24}$/.test(value),
}
