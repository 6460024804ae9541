import { createMatcher } from './fuzzyMatcher'

export interface Match<Item> {
  item: Item
  /** How far it is from the pattern: the smaller the better. */
  distance: number
}

const isBlank = (code: number) => code === 32 || code === 160 || (code >= 9 && code <= 13)

/** A match in a short text is worth more than one among many words. */
function weightOf(text: string) {
  let words = 0
  let isWord = false
  for (let index = 0; index < text.length; index++) {
    const wasWord = isWord
    isWord = !isBlank(text.charCodeAt(index))
    if (isWord && !wasWord) words++
  }
  return Math.round(1000 / Math.sqrt(words)) / 1000
}

/**
 * The records that look like the pattern, case and accents aside, in their order. All of them match a
 * pattern without letters.
 */
export function findMatches<Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
): Match<Item>[] {
  if (!pattern.trim()) return list.map((item) => ({ item, distance: 0 }))

  const scoreOf = createMatcher(pattern)
  const known = new Map<unknown, number | undefined>()
  const compare = (text: unknown) => {
    if (typeof text !== 'string' || !text.trim()) return undefined
    if (known.has(text)) return known.get(text)
    const score = scoreOf(text)
    const distance =
      score === undefined
        ? undefined
        : (score || Number.EPSILON) ** ((1 / keys.length) * weightOf(text))
    known.set(text, distance)
    return distance
  }

  const matches: Match<Item>[] = []
  for (const item of list) {
    let isFound = false
    let distance = 1
    for (const key of keys) {
      const value = item[key]
      for (const text of Array.isArray(value) ? value : [value]) {
        const part = compare(text)
        if (part === undefined) continue
        isFound = true
        distance *= part
      }
    }
    if (isFound) matches.push({ item, distance })
  }
  return matches
}

/** The records that look like the pattern, best first. */
export const fuzzySearch = <Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
) =>
  findMatches(list, pattern, keys)
    .sort((one, other) => one.distance - other.distance)
    .map(({ item }) => item)
