import { createMatcher } from './fuzzyMatcher'

/** A text of a record, or some. */
type Field<Item> = (item: Item) => unknown

const countWords = (text: string) => text.trim().split(/\s+/).length

/** Compares records with a pattern. */
export function createSearch<Item>(pattern: string, fields: readonly Field<Item>[]) {
  const match = createMatcher(pattern)
  const isTextLike = (text: unknown) =>
    typeof text === 'string' && match.isLike(text) && text.trim() !== ''
  const measureText = (text: unknown) => {
    if (typeof text !== 'string' || text.trim() === '') return 1
    // A match in a short text is worth more than one among many words.
    const weight = Math.round(1000 / Math.sqrt(countWords(text))) / 1000
    return (match.distanceOf(text) || Number.EPSILON) ** ((1 / fields.length) * weight)
  }
  const measure = (item: Item) =>
    fields.flatMap((field) => field(item)).reduce((far: number, text) => far * measureText(text), 1)

  return {
    isLike: (item: Item) =>
      fields.some((field) => {
        const text = field(item)
        return Array.isArray(text) ? text.some(isTextLike) : isTextLike(text)
      }),
    bestFirst: (items: readonly Item[]) =>
      items
        .map((item) => ({ item, distance: measure(item) }))
        .sort((one, other) => one.distance - other.distance)
        .map(({ item }) => item),
  }
}

/** The records that look like the pattern, best first; all while there is no pattern. */
export function fuzzySearch<Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
): readonly Item[] {
  if (!pattern.trim()) return list
  const fields = keys.map((key) => (item: Item) => item[key])
  const { isLike, bestFirst } = createSearch(pattern, fields)
  return bestFirst(list.filter(isLike))
}
