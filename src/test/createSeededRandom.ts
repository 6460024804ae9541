/**
 * Returns a function that returns random whole numbers below a limit. The same seed gives the same numbers.
 */
export function createSeededRandom(seed: number) {
  let state = seed
  return (limit: number) => {
    state = (state * 48_271) % 2_147_483_647
    return state % limit
  }
}
