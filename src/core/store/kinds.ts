/**
 * Takes a value that the device had kept, and answers it with its lists freed from what is no item of
 * theirs. Throws when the value itself is of another kind.
 */
export type Kind = (saved: unknown) => unknown

const plain =
  (...types: string[]): Kind =>
  (saved) => {
    if (!types.includes(typeof saved)) throw new TypeError(`No ${types.join(' or ')}`)
    return saved
  }

export const text = plain('string')
export const number = plain('number')
export const textOrNumber = plain('string', 'number')
export const flag = plain('boolean')

/** Nothing is fine as well. */
export const optional =
  (kind: Kind): Kind =>
  (saved) =>
    saved === null || saved === undefined ? saved : kind(saved)

export const list =
  (item: Kind): Kind =>
  (saved) => {
    if (!Array.isArray(saved)) throw new TypeError('No list')
    return saved.flatMap((value) => {
      try {
        return [item(value)]
      } catch {
        return []
      }
    })
  }

/** A record with these fields; others that it has stay as they are. */
export const record =
  <Value>(fields: { [Name in keyof Value]?: Kind }): Kind =>
  (saved) => {
    if (typeof saved !== 'object' || saved === null) throw new TypeError('No record')
    const kept: Record<string, unknown> = { ...saved }
    for (const [name, kind] of Object.entries<Kind | undefined>(fields)) {
      if (kind) kept[name] = kind(kept[name])
    }
    return kept
  }
