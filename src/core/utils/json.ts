/** The record or list that a text holds, or null. Plain numbers, texts and truth values don't count. */
export function parseStringToJson(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' ? value : null
  } catch {
    return null
  }
}

/** Whether a text is the JSON form of a record, a list or null. */
export function isJSON(text: string): boolean {
  return parseStringToJson(text) !== null || text.trim() === 'null'
}
