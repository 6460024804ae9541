export interface Dictionary {
  readonly [name: string]: string | Dictionary
}

export type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>

interface LookupResult {
  /** The path itself if no dictionary has a text for it. */
  text: string
  /** Whether the path is the name of a group of texts, such as "toast". */
  isGroup: boolean
}

/**
 * Finds the text with the given path in the first dictionary that has it. If there is none, returns the path itself,
 * because chat messages are looked up too and must stay unchanged.
 */
export function lookUpText(
  dictionaries: readonly Dictionary[],
  path: string,
  values: PlaceholderValues = {},
): LookupResult {
  const names = path.split('.')
  for (const dictionary of dictionaries) {
    const entry = findEntry(dictionary, names)
    if (typeof entry === 'string') return { text: fillPlaceholders(entry, values), isGroup: false }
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

/** Replaces all placeholders in one pass, so that a value that looks like a placeholder stays unchanged. */
function fillPlaceholders(text: string, values: PlaceholderValues) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''))
}
