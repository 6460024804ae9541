export interface Dictionary {
  readonly [name: string]: string | Dictionary
}

export type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>

interface LookupResult {
  /** The translated text, or the path itself if no dictionary contains it. */
  text: string
  /** Whether the path leads to a group of texts, such as "toast", instead of a single text. */
  isGroup: boolean
}

/**
 * Looks up a text by its path in the first dictionary that contains it. Returns an unknown path unchanged,
 * because this function is also called with users' chat messages.
 */
export function lookUpText(
  dictionaries: readonly Dictionary[],
  path: string,
  placeholderValues: PlaceholderValues = {},
): LookupResult {
  const names = path.split('.')
  for (const dictionary of dictionaries) {
    const entry = findEntry(dictionary, names)
    if (typeof entry === 'string')
      return { text: fillPlaceholders(entry, placeholderValues), isGroup: false }
    if (entry) return { text: path, isGroup: true }
  }
  return { text: path, isGroup: false }
}

function findEntry(dictionary: Dictionary, names: readonly string[]) {
  let entry: string | Dictionary | undefined = dictionary
  for (const name of names) {
    if (typeof entry !== 'object' || !Object.hasOwn(entry, name)) return undefined
    entry = entry[name]
  }
  return entry
}

/** Replaces all placeholders in one pass. If a value itself looks like a placeholder, it stays unchanged. */
function fillPlaceholders(text: string, values: PlaceholderValues) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''))
}
