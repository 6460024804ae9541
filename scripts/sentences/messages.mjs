// The messages from which the app learns, as people type and say them, with what a sensible person expects. Each file
// is by a writer of its own; its name begins with the language.
import { readdirSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { fileURLToPath } from 'node:url'

export const fileOf = (name) => fileURLToPath(new URL(name, import.meta.url))

export const filesIn = (folder) =>
  readdirSync(fileOf(folder))
    .sort()
    .map((name) => fileOf(`${folder}/${name}`))

export const languageOf = (file) => (basename(file).startsWith('vi') ? 'vi' : 'en')

export const PAYMENTS = ['ADD_EXPENSE', 'ADD_INCOME']
const WISHES = ['LIST', 'REPORT', 'UPDATE', 'DELETE', 'HELP', 'CANCEL']
const KINDS = [...PAYMENTS, ...WISHES, 'OTHER', 'SMALL_TALK']

const toNumbers = (list) => list.split(';').filter(Boolean).map(Number)

function toRow(line) {
  const [text, named, amounts = '', currency, category, , alsoFine = ''] = line.split('\t')
  const others = alsoFine.split(';').filter(Boolean)
  // "Got paid 900, rent 600" has a kind for each amount.
  const own = named.split(';')
  return {
    text,
    kind: own[0],
    ...(own.length > 1 && { kindsOfAmounts: own }),
    /** Kinds that are fine as well. */
    kinds: [...own, ...others],
    amounts: toNumbers(amounts),
    otherAmounts: others.map(Number),
    currency,
    category,
  }
}

/** What is wrong with a line, or nothing. */
function findFault({ text, kind, kindsOfAmounts = [kind], amounts }) {
  if (!text) return 'no message'
  const unknown = kindsOfAmounts.find((one) => !KINDS.includes(one))
  if (unknown !== undefined) return `unknown kind "${unknown}"`
  if (amounts.some(Number.isNaN)) return 'an amount that is no number'
  if (PAYMENTS.includes(kind) && !amounts.length) return 'a payment without an amount'
  return undefined
}

export function readMessages(file) {
  const lines = readFileSync(file, 'utf8').trim().split('\n').slice(1)
  return lines.map((line, index) => {
    const row = toRow(line)
    const fault = findFault(row)
    if (fault) throw new Error(`${basename(file)}, line ${index + 2}: ${fault}`)
    return row
  })
}
