import Fuse from 'fuse.js'

/** 0 is a perfect match, 1 matches anything. */
const THRESHOLD = 0.7
/** How far from the start of a text a match still counts. */
const DISTANCE = 300

/** The records that look like the pattern, accents aside, best first; all while there is no pattern. */
export function fuzzySearch<Item>(
  list: readonly Item[],
  pattern: string,
  keys: (keyof Item & string)[],
): readonly Item[] {
  if (!pattern.trim()) return list
  const matcher = new Fuse(list, {
    keys,
    threshold: THRESHOLD,
    distance: DISTANCE,
    ignoreDiacritics: true,
  })
  return matcher.search(pattern).map(({ item }) => item)
}
