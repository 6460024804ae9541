/** Returns a deep copy. Copy objects before passing them to the store, because the store freezes its state. */
export function deepClone<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value))
}
