/** Parses a JSON object or array. Returns null for invalid JSON, and for plain numbers, strings and booleans. */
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
