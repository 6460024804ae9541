/**
 * Takes a value that the device had kept, and answers it with its lists freed from what is no item of
 * theirs. Throws when the value itself is of another kind. What is as it should be comes back as the same
 * object: copies of a chat of thousands would be felt at every start.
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
    const kept: unknown[] = []
    for (const value of saved) {
      try {
        kept.push(item(value))
      } catch {
        // It is left out.
      }
    }
    return isSame(kept, saved) ? saved : kept
  }

const isSame = (kept: unknown[], saved: unknown[]) =>
  kept.length === saved.length && kept.every((value, index) => value === saved[index])

/** A record with these fields; others that it has stay as they are. */
export const record = <Value>(fields: { [Name in keyof Value]?: Kind }): Kind => {
  const kinds = Object.entries<Kind>(fields as Record<string, Kind>)
  return (saved) => {
    if (typeof saved !== 'object' || saved === null) throw new TypeError('No record')
    const values = saved as Record<string, unknown>
    let kept = values
    for (const [name, kind] of kinds) {
      const value = kind(values[name])
      if (value === values[name]) continue
      if (kept === values) kept = { ...values }
      kept[name] = value
    }
    return kept
  }
}
