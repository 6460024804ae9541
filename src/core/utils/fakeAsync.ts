/** Resolves with the value after a delay in milliseconds. */
export function fakeAsync<Value>(value: Value, delay = 350): Promise<Value> {
  return new Promise((resolve) => setTimeout(resolve, delay, value))
}
