export interface Dictionary {
  readonly [name: string]: string | Dictionary
}

export type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>

/**
 * Returns the text with the given path from the first dictionary that has it. Returns the path itself if none
 * has it: chat messages are also looked up here, and what a user has written must not change.
 */
export function lookup(
  dictionaries: readonly Dictionary[],
  path: string,
  values: PlaceholderValues = {},
): string {
  const names = path.split('.')
  for (const dictionary of dictionaries) {
    const entry = findEntry(dictionary, names)
    if (typeof entry === 'string') return fillPlaceholders(entry, values)
    // The chat recognizes by this sentence that a message is the name of a group, not a key.
    if (entry) return `"${path}" returned an object instead of string`
  }
  return path
}

function findEntry(dictionary: Dictionary, names: readonly string[]) {
  let entry: string | Dictionary | undefined = dictionary
  for (const name of names) {
    if (typeof entry !== 'object' || !Object.hasOwn(entry, name)) return undefined
    entry = entry[name]
  }
  return entry
}

/** Replaces all placeholders in one pass, so that a value that looks like a placeholder stays unchanged. */
function fillPlaceholders(text: string, values: PlaceholderValues) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''))
}
