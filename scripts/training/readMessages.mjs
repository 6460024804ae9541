// Reads the messages that people wrote, with the expected analysis. Each file is by a different writer, and its name
// begins with its language.
import { readdirSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { fileURLToPath } from 'node:url'

/** Returns the path of a file in this folder. */
export const resolvePath = (name) => fileURLToPath(new URL(name, import.meta.url))

export const listFiles = (folder) =>
  readdirSync(resolvePath(folder))
    .sort()
    .map((name) => resolvePath(`${folder}/${name}`))

export const readLines = (file) => readFileSync(file, 'utf8').trim().split('\n')

export const getLanguage = (file) => (basename(file).startsWith('vi') ? 'vi' : 'en')

export const PAYMENT_KINDS = ['ADD_EXPENSE', 'ADD_INCOME']
const REQUEST_KINDS = ['LIST', 'REPORT', 'UPDATE', 'DELETE', 'HELP', 'CANCEL']
const KINDS = [...PAYMENT_KINDS, ...REQUEST_KINDS, 'OTHER', 'SMALL_TALK']

const splitList = (text) => text.split(';').filter(Boolean)

function parseLine(line) {
  const [text, kindColumn, amounts = '', currency, category, , alternatives = ''] = line.split('\t')
  const kinds = kindColumn.split(';')
  return {
    text,
    kind: kinds[0],
    // "Got paid 900, rent 600" has a kind for each amount.
    ...(kinds.length > 1 && { kindsOfAmounts: kinds }),
    /** All kinds that count as correct. */
    kinds: [...kinds, ...splitList(alternatives)],
    amounts: splitList(amounts).map(Number),
    /** Other amounts that count as correct. */
    otherAmounts: splitList(alternatives).map(Number),
    currency,
    category,
  }
}

/** Returns what is wrong with a message, or undefined. */
function findError({ text, kind, kindsOfAmounts = [kind], amounts }) {
  if (!text) return 'no message'
  const unknown = kindsOfAmounts.find((one) => !KINDS.includes(one))
  if (unknown !== undefined) return `unknown kind "${unknown}"`
  if (amounts.some(Number.isNaN)) return 'invalid amount'
  if (PAYMENT_KINDS.includes(kind) && !amounts.length) return 'a payment without an amount'
  return undefined
}

export function readMessages(file) {
  return readLines(file)
    .slice(1)
    .map((line, index) => {
      const message = parseLine(line)
      const error = findError(message)
      if (error) throw new Error(`${basename(file)}, line ${index + 2}: ${error}`)
      return message
    })
}
