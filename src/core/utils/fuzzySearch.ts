import { createMatcher } from './fuzzyMatcher'

const isBlank = (code: number) => code === 32 || code === 160 || (code >= 9 && code <= 13)

function countWords(text: string) {
  let words = 0
  for (let index = 0; index < text.length; index++) {
    const isStart = index === 0 || isBlank(text.charCodeAt(index - 1))
    if (isStart && !isBlank(text.charCodeAt(index))) words++
  }
  return words
}

/**
 * Tells how far records are from a pattern: from 0 to 1, which is nothing alike. The given fields hold a
 * text or a list of them.
 */
export function createSearch<Item>(pattern: string, keys: readonly (keyof Item)[]) {
  const match = createMatcher(pattern)
  const measure = (text: unknown) => {
    const score = typeof text === 'string' && text.trim() ? match(text) : 1
    if (score === 1) return 1
    // A match in a short text is worth more than one among many words.
    const weight = Math.round(1000 / Math.sqrt(countWords(String(text)))) / 1000
    return (score || Number.EPSILON) ** ((1 / keys.length) * weight)
  }
  // Many records share a few tags.
  const tags = new Map<unknown, number>()
  const measureTag = (tag: unknown) => {
    const distance = tags.get(tag) ?? measure(tag)
    tags.set(tag, distance)
    return distance
  }

  return (item: Item) => {
    let distance = 1
    for (const key of keys) {
      const value = item[key]
      if (Array.isArray(value)) for (const tag of value) distance *= measureTag(tag)
      else distance *= measure(value)
    }
    return distance
  }
}

/** The records that look like the pattern, best first; all while there is no pattern. */
export function fuzzySearch<Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
): readonly Item[] {
  if (!pattern.trim()) return list
  const distanceOf = createSearch(pattern, keys)
  return list
    .map((item) => ({ item, distance: distanceOf(item) }))
    .filter(({ distance }) => distance < 1)
    .sort((one, other) => one.distance - other.distance)
    .map(({ item }) => item)
}
