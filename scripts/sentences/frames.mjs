// The plainest sentences, which everybody says and hardly anybody thinks of when asked for examples. Of each
// frame in frames-en.txt and frames-vi.txt many messages are made: "I spent {amount} on {thing}".
import './appModules.mjs'
import { readFileSync } from 'node:fs'
import { fileOf } from './messages.mjs'
import { newRandom, pickOf } from './random.mjs'

const { findNumbers, worthOf } = await import('../../src/core/reading/findNumbers.ts')
const { Pieces } = await import('../../src/core/reading/pieces.ts')

/** Of each frame with something to fill in */
const MESSAGES = 5

const SLOT = /\{([^}]+)\}/g

const random = newRandom(2027)

/** One in so many begins, and another one ends, with words that change nothing: "ok ...", "... lol". */
const DRESSED = 6

function dress(frame) {
  const choice = random() * DRESSED
  if (choice < 1) return `{opening} ${frame}`
  return choice < 2 ? `${frame} {closing}` : frame
}

function fill(frame, kind, lists) {
  const amounts = []
  const text = dress(frame).replace(SLOT, (_, name) => {
    const chosen = pickOf(lists.get(name), random)
    if (name === 'amount' || name === 'price') {
      amounts.push(worthOf(findNumbers(new Pieces(chosen))[0]))
    }
    return chosen
  })
  return { text, kind, amounts }
}

/** Of a whole sentence nothing says which of its numbers are money. */
const toMessages = (frame, kind, lists) =>
  frame.includes('{')
    ? Array.from({ length: MESSAGES }, () => fill(frame, kind, lists))
    : [{ text: frame, kind }]

/**
 * A file begins with the lists from which the frames are filled; then come these under their kinds. "MISC"
 * has remarks about money that was not paid, and "OTHER" those whose numbers are none.
 */
export const readFrames = () =>
  ['en', 'vi'].flatMap((language) => {
    const lists = new Map()
    let kind = ''
    const lines = readFileSync(fileOf(`frames-${language}.txt`), 'utf8')
      .trim()
      .split('\n')
    return lines.flatMap((line) => {
      if (line.startsWith('# ')) kind = line.slice(2)
      else if (kind) return toMessages(line, kind, lists).map((row) => ({ ...row, language }))
      else {
        const [name, list] = line.split(': ')
        lists.set(name, list.split(', '))
      }
      return []
    })
  })
