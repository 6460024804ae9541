import { ObjectId } from './objectId'

/**
 * Defines a field of a record. Readers get an `Output`, and writers pass an `Input`. If one of these types
 * includes undefined, readers or writers can omit the field.
 */
export interface Field<Output = unknown, Input = Output> {
  /**
   * Validates a new value and returns a copy of it, which the writer cannot change. Throws if the value is
   * invalid.
   */
  accept(given: Input): Output
  /**
   * Converts a value from the disk, which an older version of the app may have stored in another format.
   * Changes lists and records in place, because copying them would more than double the time it takes to open
   * the database.
   */
  restore(stored: unknown): Output
}

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** Creates a field from `read`, which returns undefined for invalid values. */
function createField<Output, Input = Output>(
  kind: string,
  blank: Output,
  read: (value: unknown) => Output | undefined,
): Field<Output, Input> {
  return {
    accept(given) {
      const accepted = read(given)
      if (accepted === undefined) throw new TypeError(`${kind} is needed`)
      return accepted
    },
    restore: (stored) => read(stored) ?? blank,
  }
}

export const textField = <Text extends string = string>() =>
  createField('a text', '' as Text, (value) =>
    typeof value === 'string' ? (value as Text) : undefined,
  )

export const objectIdField = () =>
  createField<ObjectId, string>('an object id', '' as ObjectId, (value) =>
    ObjectId.isValid(value) ? value : undefined,
  )

export const numberField = () =>
  createField('a number', 0, (value) =>
    typeof value === 'number' && Number.isFinite(value) ? value : undefined,
  )

export const integerField = () =>
  createField('a whole number', 0, (value) =>
    typeof value === 'number' && Number.isInteger(value) ? value : undefined,
  )

export const booleanField = () =>
  createField<boolean>('true or false', false, (value) =>
    typeof value === 'boolean' ? value : undefined,
  )

const baseDate = createField<Date, Date | string | number>('a date', new Date(0), (value) => {
  if (typeof value !== 'string' && typeof value !== 'number' && !isObject(value)) return undefined
  const date = new Date(value as Date | string | number)
  return Number.isNaN(date.getTime()) ? undefined : date
})

/** A point in time. Writers can also pass an ISO 8601 string or a number of milliseconds. */
export const dateField = () => ({
  ...baseDate,
  restore: (stored: unknown) => (stored instanceof Date ? stored : baseDate.restore(stored)),
})

/** An object with any values that JSON supports. */
export const dictionaryField = <Values extends object = Record<string, unknown>>() =>
  createField<Readonly<Values>>('a dictionary', Object.freeze({}) as Values, (value) => {
    if (!isObject(value) || Array.isArray(value)) return undefined
    return JSON.parse(JSON.stringify(value), (_name, part) => Object.freeze(part))
  })

export const listField = <Output, Input>(
  itemField: Field<Output, Input>,
): Field<readonly Output[], readonly Input[]> => ({
  accept(given) {
    if (!Array.isArray(given)) throw new TypeError('a list is needed')
    return Object.freeze(given.map((value) => itemField.accept(value)))
  },
  restore(stored) {
    if (!Array.isArray(stored)) return []
    stored.forEach((value, index) => {
      stored[index] = itemField.restore(value)
    })
    return Object.freeze(stored)
  },
})

/** Makes a field optional. Writers pass null to remove its value. */
export const optionalField = <Output, Input>(
  field: Field<Output, Input>,
): Field<Output | undefined, Input | null | undefined> => ({
  accept: (given) => (given === undefined || given === null ? undefined : field.accept(given)),
  restore: (stored) =>
    stored === undefined || stored === null ? undefined : field.restore(stored),
})

export const withDefault = <Output, Input>(
  field: Field<Output, Input>,
  defaultValue: Output,
): Field<Output, Input | undefined> => ({
  accept: (given) => (given === undefined ? defaultValue : field.accept(given)),
  restore: (stored) => (stored === undefined ? defaultValue : field.restore(stored)),
})
