/*
 * Checks the search against Fuse.js as a reference, then against small fixed lists for order, word
 * matches and accents. Patterns and records for the comparison draw from one generator whose
 * `seed` moves on with each call, so a failure can be repeated, but one extra call changes all
 * data after it.
 */
import Fuse from 'fuse.js'
import { createFuzzySearch, fuzzySearch } from './fuzzySearch'

const WORDS = [
  ...['Ăn trưa', 'với', 'đồng nghiệp', 'Tiền điện', 'phở', 'quà', 'mẹ', 'Coffee', 'Bus ticket'],
  ...['home', 'supermarket', 'Grab', 'the', 'a', '(2+1)', '50%', '27', '1,250.5'],
]

/** Returns a pseudo-random number from 0 to `end - 1`. The sequence is the same in every run. */
let seed = 1
function nextRandom(end: number) {
  // The product stays below 2 ** 53, so it is exact, and a seed that starts at 1 never becomes 0.
  seed = (seed * 48_271) % 2_147_483_647
  return seed % end
}

const createSentence = (maxWords: number) =>
  Array.from({ length: nextRandom(maxWords + 1) }, () => WORDS[nextRandom(WORDS.length)]).join(' ')

/** Creates a pattern: words, parts of words, or a text that is too long for one piece. */
function createPattern() {
  const text = createSentence([1, 3, 15][nextRandom(3)] ?? 1)
  // About half of the patterns are cut, starting at character 0 to 4 and ending before 5 to 24, so
  // they can begin or end inside a word.
  return nextRandom(2) ? text : text.slice(nextRandom(5), 5 + nextRandom(20))
}

test('finds the same records as the library whose matching rule it follows', () => {
  for (let round = 0; round < 500; round++) {
    const records = Array.from({ length: 40 }, (_, id) => ({
      id,
      note: createSentence(nextRandom(8) ? 6 : 80),
      tags: Array.from({ length: nextRandom(3) }, () => createSentence(2)),
    }))
    const typed = createPattern()
    const library = new Fuse(records, {
      keys: ['note', 'tags'],
      threshold: 0.7,
      distance: 300,
      ignoreDiacritics: true,
    })
    const { isLike } = createFuzzySearch<(typeof records)[number]>(typed, [
      ({ note }) => note,
      ({ tags }) => tags,
    ])
    const ids = (found: readonly { id: number }[]) => found.map(({ id }) => id).sort()
    // `fuzzySearch` returns the whole list for a blank pattern without asking `isLike`, so a blank
    // pattern counts as finding all records here too.
    expect({ typed, found: typed.trim() ? ids(records.filter(isLike)) : ids(records) }).toEqual({
      typed,
      found: ids(library.search(typed).map(({ item }) => item)),
    })
  }
})

const toRecords = (...names: string[]) => names.map((name) => ({ name }))

test('sorts the best match first', () => {
  const names = toRecords(
    ...['Coffee', 'coffee shop', 'a coffee', 'coffee with the whole team', 'cofee'],
    ...['for dinner, and coffee', 'tofee'],
  )
  const { sortByMatch } = createFuzzySearch<(typeof names)[number]>('coffee', [({ name }) => name])
  // The input is reversed, so the names come out in this order only if they are sorted.
  expect(sortByMatch(names.toReversed())).toEqual(names)
})

test.each([
  ['phở', ['Phở bò', 'PHO GA']],
  ['tái bò', ['bò tái']],
  ['cofee', ['coffee', 'toffee']],
])('searching "%s" prefers records with these words to similar ones', (typed, found) => {
  const names = toRecords('bus ticket', 'toffee', 'Phở bò', 'coffee', 'PHO GA', 'bò tái', 'bơ')
  // No name contains "cofee", so that search falls back to similar names.
  expect(fuzzySearch(names, typed, ['name']).slice(0, 2)).toEqual(toRecords(...found))
})

test('ignores accents that are separate characters', () => {
  const names = [{ name: 'Phở bò'.normalize('NFD') }, { name: 'xyz' }]
  expect(fuzzySearch(names, 'pho bo', ['name'])).toEqual([names[0]])
})
