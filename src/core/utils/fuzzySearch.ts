import { createMatcher } from './fuzzyMatcher'

/** A text of a record, or some. */
type Field<Item> = (item: Item) => unknown

const countWords = (text: string) => text.trim().split(/\s+/).length

/** Compares records with a pattern. */
export function createSearch<Item>(pattern: string, fields: readonly Field<Item>[]) {
  const match = createMatcher(pattern)
  const someText = (item: Item, test: (text: string) => boolean) => {
    const passes = (text: unknown) => typeof text === 'string' && test(text) && text.trim() !== ''
    return fields.some((field) => {
      const text = field(item)
      return Array.isArray(text) ? text.some(passes) : passes(text)
    })
  }
  const measureText = (text: unknown) => {
    if (typeof text !== 'string' || text.trim() === '') return 1
    // A match in a short text is worth more than one among many words.
    const weight = Math.round(1000 / Math.sqrt(countWords(text))) / 1000
    return (match.distanceOf(text) || Number.EPSILON) ** ((1 / fields.length) * weight)
  }
  const measure = (item: Item) =>
    fields.flatMap((field) => field(item)).reduce((far: number, text) => far * measureText(text), 1)

  return {
    hasWords: (item: Item) => match.words.every((isWordIn) => someText(item, isWordIn)),
    isLike: (item: Item) => someText(item, match.isLike),
    bestFirst: (items: readonly Item[]) =>
      items
        .map((item) => ({ item, distance: measure(item) }))
        .sort((one, other) => one.distance - other.distance)
        .map(({ item }) => item),
  }
}

/**
 * The records that have the words of the pattern, and where there is none, those that look like it. The
 * best come first. All records while there is no pattern.
 */
export function fuzzySearch<Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
): readonly Item[] {
  if (!pattern.trim()) return list
  const fields = keys.map((key) => (item: Item) => item[key])
  const { hasWords, isLike, bestFirst } = createSearch(pattern, fields)
  const found = list.filter(hasWords)
  return bestFirst(found.length > 0 ? found : list.filter(isLike))
}
