/** Gives a value after a while. */
export function fakeAsync<Value>(value: Value, delay = 350): Promise<Value> {
  return new Promise((resolve) => setTimeout(resolve, delay, value))
}
