import { createFuzzyMatcher } from './createFuzzyMatcher'

/** Returns the text to search in a record, or a list of texts. */
type Field<Item> = (item: Item) => unknown

const countWords = (text: string) => text.trim().split(/\s+/).length

/** Creates functions that compare records with a pattern. */
export function createFuzzySearch<Item>(pattern: string, fields: readonly Field<Item>[]) {
  const matcher = createFuzzyMatcher(pattern)
  const hasText = (item: Item, test: (text: string) => boolean) => {
    const passes = (text: unknown) => typeof text === 'string' && test(text) && text.trim() !== ''
    return fields.some((field) => {
      const text = field(item)
      return Array.isArray(text) ? text.some(passes) : passes(text)
    })
  }
  const getTextDistance = (text: unknown) => {
    if (typeof text !== 'string' || text.trim() === '') return 1
    // A match in a short text counts more than a match in a long one.
    const weight = Math.round(1000 / Math.sqrt(countWords(text))) / 1000
    return (matcher.getDistance(text) || Number.EPSILON) ** ((1 / fields.length) * weight)
  }
  const getDistance = (item: Item) =>
    fields
      .flatMap((field) => field(item))
      .reduce((product: number, text) => product * getTextDistance(text), 1)

  return {
    hasWords: (item: Item) => matcher.words.every((isWordIn) => hasText(item, isWordIn)),
    isLike: (item: Item) => hasText(item, matcher.isLike),
    sortByMatch: (items: readonly Item[]) =>
      items
        .map((item) => ({ item, distance: getDistance(item) }))
        .sort((one, other) => one.distance - other.distance)
        .map(({ item }) => item),
  }
}

/**
 * Returns the records that contain all words of the pattern, best match first. If there are none, returns
 * similar records instead. An empty pattern returns all records.
 */
export function fuzzySearch<Item>(
  list: readonly Item[],
  pattern: string,
  keys: readonly (keyof Item)[],
): readonly Item[] {
  if (!pattern.trim()) return list
  const fields = keys.map((key) => (item: Item) => item[key])
  const { hasWords, isLike, sortByMatch } = createFuzzySearch(pattern, fields)
  const found = list.filter(hasWords)
  return sortByMatch(found.length > 0 ? found : list.filter(isLike))
}
