/** Creates a generator of numbers from 0 up to 1. The same seed always gives the same numbers. */
export function createRandom(seed) {
  let state = Math.imul(seed ^ 0x9e3779b9, 0x85ebca6b)
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

export const pickRandom = (list, random) => list[Math.floor(random() * list.length)]

export function shuffle(list, random) {
  const shuffled = [...list]
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1))
    const other = shuffled[i]
    shuffled[i] = shuffled[j]
    shuffled[j] = other
  }
  return shuffled
}
