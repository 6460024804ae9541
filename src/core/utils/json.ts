/**
 * Parses a JSON object or array. Returns null if the text is invalid or contains only a number, string or
 * boolean.
 */
export function parseStringToJson(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' ? value : null
  } catch {
    return null
  }
}

/** Whether a text is a JSON object, array or null. */
export function isJSON(text: string): boolean {
  return parseStringToJson(text) !== null || text.trim() === 'null'
}
