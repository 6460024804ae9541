// The plainest sentences, which everybody says and hardly anybody thinks of when asked for examples. A frame such as
// "I spent {amount} on {thing}" is filled in anew each time that it is taught: what it says does not depend on that.
import './appModules.mjs'
import { readFileSync } from 'node:fs'
import { exchangeAmounts } from './amounts.mjs'
import { fileOf, filesIn, languageOf } from './messages.mjs'
import { numbersIn } from './numbers.mjs'
import { newRandom, pickOf } from './random.mjs'

const { worthOf } = await import('../../src/core/reading/findNumbers.ts')

const readLines = (file) => readFileSync(file, 'utf8').trim().split('\n')

/** What people pay for, in other words than the lists below have, and its category */
const readNames = (language) =>
  filesIn('things')
    .filter((file) => languageOf(file) === language)
    .flatMap((file) => readLines(file).slice(1))
    .flatMap((line) => {
      const [name, kind, category] = line.split('\t')
      return kind === 'ADD_EXPENSE' && !/\d/.test(name) ? { name, category } : []
    })

const NAMES = { en: readNames('en'), vi: readNames('vi') }

/** For each language the lists from which its frames are filled. */
const LISTS = Object.fromEntries(
  ['en', 'vi'].map((language) => {
    const lists = readLines(fileOf(`slots/${language}.txt`)).map((line) => {
      const [name, list] = line.split(': ')
      return [name, list.split(', ')]
    })
    return [language, new Map(lists)]
  }),
)

/** So many things are named otherwise. */
const NAMED = 0.5

/** One in so many begins, and another one ends, with words that change nothing: "ok ...", "... lol". */
const DRESSED = 6

function dress(frame, random) {
  const choice = random() * DRESSED
  if (choice < 1) return `{opening} ${frame}`
  return choice < 2 ? `${frame} {closing}` : frame
}

const SLOT = /\{([^}]+)\}/g

/** A message made of a frame. Of a whole sentence nothing says which of its numbers are money. */
export function fill({ frame, kind, kindsOfAmounts, language }, random) {
  if (!frame.includes('{')) return { text: frame, kind, language }
  const lists = LISTS[language]
  const amounts = []
  const categories = []
  let count = 1
  const text = dress(frame, random).replace(SLOT, (_, slot, at, whole) => {
    if (slot === 'thing' && random() < NAMED) {
      const { name, category } = pickOf(NAMES[language], random)
      categories.push(category)
      return name
    }
    const chosen = pickOf(lists.get(slot), random)
    if (slot === 'count') count = Number(chosen)
    if (!/(amount|price)$/.test(slot)) return chosen
    // "${price}" has its currency already.
    const isPlain = !/[$£€]/.test(whole[at - 1] ?? '')
    const written = isPlain ? exchangeAmounts(chosen, language, () => true, random) : chosen
    // "3 pens 2 each" are 6.
    amounts.push(worthOf(numbersIn(written)[0]) * (slot === 'each price' ? count : 1))
    return written
  })
  // What is for somebody else may be a present.
  const isOwn =
    kind === 'ADD_EXPENSE' && !kindsOfAmounts && !/\{someone\}|\{thing\}.*\{thing\}/.test(frame)
  return {
    text,
    kind,
    language,
    amounts,
    category: isOwn ? categories[0] : undefined,
    ...(kindsOfAmounts && { kindsOfAmounts }),
  }
}

/**
 * Reads the templates of a file. Each section has a kind: MISC for remarks about money that was not paid, OTHER for
 * remarks whose numbers are not money. With "ADD_INCOME;ADD_EXPENSE", each amount has its own kind.
 */
export function readFrames(file) {
  const language = languageOf(file)
  let kinds = []
  return readLines(file).flatMap((line) => {
    if (line.startsWith('# ')) {
      kinds = line.slice(2).split(';')
      return []
    }
    const [kind] = kinds
    return { frame: line, kind, language, ...(kinds.length > 1 && { kindsOfAmounts: kinds }) }
  })
}

/** Messages made of the frames of a file, always the same ones. */
export function readFilled(file) {
  const random = newRandom(2027)
  return readFrames(file)
    .filter(({ frame }) => frame.includes('{'))
    .map((row) => ({
      ...fill(row, random),
      kinds: row.kindsOfAmounts ?? [row.kind],
      otherAmounts: [],
    }))
}
