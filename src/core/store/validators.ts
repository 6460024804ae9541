/**
 * Checks a value that was loaded from the device. Throws if the value has the wrong type, and removes invalid items
 * from lists. Returns a valid value itself and not a copy, because copying thousands of chat messages would slow down
 * every start.
 */
export type Validator = (saved: unknown) => unknown

const validateType =
  (...types: string[]): Validator =>
  (saved) => {
    if (!types.includes(typeof saved)) throw new TypeError(`No ${types.join(' or ')}`)
    return saved
  }

export const validateText = validateType('string')
export const validateNumber = validateType('number')
export const validateTextOrNumber = validateType('string', 'number')
export const validateBoolean = validateType('boolean')

/** Also accepts null and undefined. */
export const validateOptional =
  (validate: Validator): Validator =>
  (saved) =>
    saved === null || saved === undefined ? saved : validate(saved)

export const validateList =
  (validateItem: Validator): Validator =>
  (saved) => {
    if (!Array.isArray(saved)) throw new TypeError('No list')
    const validated: unknown[] = []
    for (const value of saved) {
      try {
        validated.push(validateItem(value))
      } catch {
        // Invalid items are removed.
      }
    }
    return hasSameItems(validated, saved) ? saved : validated
  }

const hasSameItems = (validated: unknown[], saved: unknown[]) =>
  validated.length === saved.length && validated.every((value, index) => value === saved[index])

/** Creates a validator for objects. It checks only the given fields. */
export const validateRecord = <Value>(fields: { [Name in keyof Value]?: Validator }): Validator => {
  const validators = Object.entries<Validator>(fields as Record<string, Validator>)
  return (saved) => {
    if (typeof saved !== 'object' || saved === null) throw new TypeError('No record')
    const values = saved as Record<string, unknown>
    let validated = values
    for (const [name, validate] of validators) {
      const value = validate(values[name])
      if (value === values[name]) continue
      if (validated === values) validated = { ...values }
      validated[name] = value
    }
    return validated
  }
}
