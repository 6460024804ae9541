import { createMatcher } from './fuzzyMatcher'

export interface Match<Item> {
  item: Item
  /** How far it is from the pattern: the smaller the better. */
  distance: number
}

const isBlank = (code: number) => code === 32 || code === 160 || (code >= 9 && code <= 13)

function countWords(text: string) {
  let words = 0
  let isWord = false
  for (let index = 0; index < text.length; index++) {
    const wasWord = isWord
    isWord = !isBlank(text.charCodeAt(index))
    if (isWord && !wasWord) words++
  }
  return words
}

/** How far texts are from a pattern, and nothing for those that are too far. */
function measureFrom(pattern: string, share: number) {
  const scoreOf = createMatcher(pattern)
  return (text: unknown) => {
    const score = typeof text === 'string' ? scoreOf(text) : undefined
    const words = score === undefined ? 0 : countWords(String(text))
    if (score === undefined || words === 0) return undefined
    // A match in a short text is worth more than one among many words.
    const weight = Math.round(1000 / Math.sqrt(words)) / 1000
    return (score || Number.EPSILON) ** (share * weight)
  }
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

  const measure = measureFrom(pattern, 1 / keys.length)
  // Many records share a few tags.
  const measured = new Map<unknown, number | undefined>()
  const measureOnce = (text: unknown) => {
    if (!measured.has(text)) measured.set(text, measure(text))
    return measured.get(text)
  }

  const matches: Match<Item>[] = []
  for (const item of list) {
    let distance: number | undefined
    for (const key of keys) {
      const value = item[key]
      const parts = Array.isArray(value) ? value.map(measureOnce) : [measure(value)]
      for (const part of parts) {
        if (part !== undefined) distance = (distance ?? 1) * part
      }
    }
    if (distance !== undefined) matches.push({ item, distance })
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
