import Fuse from 'fuse.js'
import { createSearch, fuzzySearch } from './fuzzySearch'

const WORDS = [
  ...['Ăn trưa', 'với', 'đồng nghiệp', 'Tiền điện', 'phở', 'quà', 'mẹ', 'Coffee', 'Bus ticket'],
  ...['home', 'supermarket', 'Grab', 'the', 'a', '(2+1)', '50%', '27', '1,250.5'],
]

/** The same numbers in every run, from 0 to below `end`. */
let seed = 1
function next(end: number) {
  seed = (seed * 48_271) % 2_147_483_647
  return seed % end
}

const sentence = (mostWords: number) =>
  Array.from({ length: next(mostWords + 1) }, () => WORDS[next(WORDS.length)]).join(' ')

/** Words, pieces of them, or more letters than one number has bits. */
function somethingTyped() {
  const text = sentence([1, 3, 15][next(3)] ?? 1)
  return next(2) ? text : text.slice(next(5), 5 + next(20))
}

test('takes for alike what the library does from which the rule comes', () => {
  for (let round = 0; round < 500; round++) {
    const records = Array.from({ length: 40 }, (_, id) => ({
      id,
      note: sentence(next(8) ? 6 : 80),
      tags: Array.from({ length: next(3) }, () => sentence(2)),
    }))
    const typed = somethingTyped()
    const library = new Fuse(records, {
      keys: ['note', 'tags'],
      threshold: 0.7,
      distance: 300,
      ignoreDiacritics: true,
    })
    const { isLike } = createSearch<(typeof records)[number]>(typed, [
      ({ note }) => note,
      ({ tags }) => tags,
    ])
    const ids = (found: readonly { id: number }[]) => found.map(({ id }) => id).sort()
    expect({ typed, found: typed.trim() ? ids(records.filter(isLike)) : ids(records) }).toEqual({
      typed,
      found: ids(library.search(typed).map(({ item }) => item)),
    })
  }
})

const toRecords = (...names: string[]) => names.map((name) => ({ name }))

test('the closest stands first', () => {
  const names = toRecords(
    ...['Coffee', 'coffee shop', 'a coffee', 'coffee with the whole team', 'cofee'],
    ...['for dinner, and coffee', 'tofee'],
  )
  const { bestFirst } = createSearch<(typeof names)[number]>('coffee', [({ name }) => name])
  expect(bestFirst(names.toReversed())).toEqual(names)
})

test.each([
  ['phở', ['Phở bò', 'PHO GA']],
  ['tái bò', ['bò tái']],
  ['cofee', ['coffee', 'toffee']],
])('"%s" finds what has its words, and only otherwise what looks like them', (typed, found) => {
  const names = toRecords('bus ticket', 'toffee', 'Phở bò', 'coffee', 'PHO GA', 'bò tái', 'bơ')
  expect(fuzzySearch(names, typed, ['name']).slice(0, 2)).toEqual(toRecords(...found))
})

test('an accent counts no more when it was typed as a letter of its own', () => {
  const names = [{ name: 'Phở bò'.normalize('NFD') }, { name: 'xyz' }]
  expect(fuzzySearch(names, 'pho bo', ['name'])).toEqual([names[0]])
})
