/** Returns a deep copy. The store freezes its state, so it must not contain the caller's objects. */
export function deepClone<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value))
}
