// The messages from which the app learns: as people type them, with what a sensible person expects.
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const LANGUAGES = ['en', 'vi']

export const fileOf = (name) => fileURLToPath(new URL(name, import.meta.url))

function toRow(line) {
  const [text, kind, amounts, currency, category, , alsoFine = ''] = line.split('\t')
  const others = alsoFine.split(';').filter(Boolean)
  return {
    text,
    kind,
    /** Kinds that are fine as well. */
    kinds: [kind, ...others],
    amounts: amounts.split(';').filter(Boolean).map(Number),
    otherAmounts: others.map(Number),
    currency,
    category,
  }
}

export const readMessages = (file) =>
  readFileSync(file, 'utf8').trim().split('\n').slice(1).map(toRow)

const withoutMarks = (text) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd')

/** A message as others would have typed it, too. */
export const vary = (text) => [...new Set([text, withoutMarks(text)])]
