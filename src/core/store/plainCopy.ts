/** The store freezes what it keeps, so it must share nothing with the caller's record. */
export function plainCopy<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value))
}
