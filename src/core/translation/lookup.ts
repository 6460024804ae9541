export interface Dictionary {
  readonly [name: string]: string | Dictionary
}

export type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>

/**
 * The text under a dotted path in the first dictionary that has it. Chat messages pass through here
 * whether they are keys or a user's own words, so only the dictionaries' own entries are found and
 * all other text comes back untouched.
 */
export function lookup(
  dictionaries: readonly Dictionary[],
  path: string,
  values: PlaceholderValues = {},
): string {
  const names = path.split('.')
  for (const dictionary of dictionaries) {
    const entry = find(dictionary, names)
    if (typeof entry === 'string') return fill(entry, values)
    // The chat knows a message that happens to name a group by these words.
    if (entry) return `"${path}" returned an object instead of string`
  }
  return path
}

function find(dictionary: Dictionary, names: readonly string[]) {
  let entry: string | Dictionary | undefined = dictionary
  for (const name of names) {
    if (typeof entry !== 'object' || !Object.hasOwn(entry, name)) return undefined
    entry = entry[name]
  }
  return entry
}

/** One pass: a value that itself looks like a placeholder stays as it is. */
function fill(text: string, values: PlaceholderValues) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''))
}
