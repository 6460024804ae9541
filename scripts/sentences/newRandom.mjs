/** Always the same numbers, so that the same messages give the same table. */
export function newRandom(seed) {
  let state = seed
  return (below) => {
    state = (state * 48271) % 2147483647
    return state % below
  }
}
