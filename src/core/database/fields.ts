import { ObjectId } from './objectId'

/**
 * What a field holds: `Kept` is what readers get, `Given` what writers may hand in. A record can lack
 * the field when `Kept` allows undefined, and a writer can leave it out when `Given` does.
 */
export interface Field<Kept = unknown, Given = Kept> {
  /** The value to keep, checked and detached from the writer's own. Throws on a wrong one. */
  accept(given: Given): Kept
  /**
   * The value as it comes from the disk, where an older version may have left a different one. It is
   * put right where it is: most of the time that opening takes would go into copies.
   */
  restore(stored: unknown): Kept
}

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** `read` answers undefined for what is no value of this kind. */
function plainField<Kept, Given = Kept>(
  kind: string,
  blank: Kept,
  read: (value: unknown) => Kept | undefined,
): Field<Kept, Given> {
  return {
    accept(given) {
      const kept = read(given)
      if (kept === undefined) throw new TypeError(`${kind} is needed`)
      return kept
    },
    restore: (stored) => read(stored) ?? blank,
  }
}

export const text = <Text extends string = string>() =>
  plainField('a text', '' as Text, (value) =>
    typeof value === 'string' ? (value as Text) : undefined,
  )

export const objectId = () =>
  plainField<ObjectId, string>('an object id', '' as ObjectId, (value) =>
    ObjectId.isValid(value) ? value : undefined,
  )

export const double = () =>
  plainField('a number', 0, (value) =>
    typeof value === 'number' && Number.isFinite(value) ? value : undefined,
  )

export const int = () =>
  plainField('a whole number', 0, (value) =>
    typeof value === 'number' && Number.isInteger(value) ? value : undefined,
  )

export const bool = () =>
  plainField<boolean>('true or false', false, (value) =>
    typeof value === 'boolean' ? value : undefined,
  )

const instant = plainField<Date, Date | string | number>('a date', new Date(0), (value) => {
  if (typeof value !== 'string' && typeof value !== 'number' && !isObject(value)) return undefined
  const date = new Date(value as Date | string | number)
  return Number.isNaN(date.getTime()) ? undefined : date
})

/** An instant. Writers may also give its ISO 8601 text or its milliseconds. */
export const date = () => ({
  ...instant,
  restore: (stored: unknown) => (stored instanceof Date ? stored : instant.restore(stored)),
})

/** Named values of any kind that JSON can write. */
export const dictionary = <Values extends object = Record<string, unknown>>() =>
  plainField<Readonly<Values>>('a dictionary', Object.freeze({}) as Values, (value) => {
    if (!isObject(value) || Array.isArray(value)) return undefined
    return JSON.parse(JSON.stringify(value), (_name, part) => Object.freeze(part))
  })

export const list = <Kept, Given>(
  item: Field<Kept, Given>,
): Field<readonly Kept[], readonly Given[]> => ({
  accept(given) {
    if (!Array.isArray(given)) throw new TypeError('a list is needed')
    return Object.freeze(given.map((value) => item.accept(value)))
  },
  restore(stored) {
    if (!Array.isArray(stored)) return []
    stored.forEach((value, index) => {
      stored[index] = item.restore(value)
    })
    return Object.freeze(stored)
  },
})

/** A writer takes the value away with null. */
export const optional = <Kept, Given>(
  field: Field<Kept, Given>,
): Field<Kept | undefined, Given | null | undefined> => ({
  accept: (given) => (given === undefined || given === null ? undefined : field.accept(given)),
  restore: (stored) =>
    stored === undefined || stored === null ? undefined : field.restore(stored),
})

export const withDefault = <Kept, Given>(
  field: Field<Kept, Given>,
  value: Kept,
): Field<Kept, Given | undefined> => ({
  accept: (given) => (given === undefined ? value : field.accept(given)),
  restore: (stored) => (stored === undefined ? value : field.restore(stored)),
})
