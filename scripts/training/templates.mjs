import './resolveAppImports.mjs'
import { findNumbersInText } from './findNumbersInText.mjs'
import { createRandom, pickRandom } from './random.mjs'
import { getLanguage, listFiles, readLines, resolvePath } from './readMessages.mjs'
import { replaceAmounts } from './replaceAmounts.mjs'

const { getMoneyValue } = await import('../../src/core/analysis/findNumbers.ts')

/** Returns the expenses in `items`, which {thing} can also be replaced with. */
const readExpenseItems = (language) =>
  listFiles('items')
    .filter((file) => getLanguage(file) === language)
    .flatMap((file) => readLines(file).slice(1))
    .flatMap((line) => {
      const [name, kind, category] = line.split('\t')
      return kind === 'ADD_EXPENSE' && !/\d/.test(name) ? { name, category } : []
    })

const ITEMS = { en: readExpenseItems('en'), vi: readExpenseItems('vi') }

/** For each language, the values of each slot. */
const SLOTS = Object.fromEntries(
  ['en', 'vi'].map((language) => {
    const slots = readLines(resolvePath(`slots/${language}.txt`)).map((line) => {
      const [name, values] = line.split(': ')
      return [name, values.split(', ')]
    })
    return [language, new Map(slots)]
  }),
)

/** The share of {thing} slots that are filled from `items`. */
const ITEM_SHARE = 0.5

/** One in this many templates gets an opening such as "ok", and another one a closing such as "lol". */
const FILLER_INTERVAL = 6

function addFiller(template, random) {
  const choice = random() * FILLER_INTERVAL
  if (choice < 1) return `{opening} ${template}`
  return choice < 2 ? `${template} {closing}` : template
}

const SLOT = /\{([^}]+)\}/g

/** Fills the slots of a template at random. The message has no `amounts` if the template has no slots. */
export function fillTemplate({ template, kind, kindsOfAmounts, language }, random) {
  if (!template.includes('{')) return { text: template, kind, language }
  const slots = SLOTS[language]
  const amounts = []
  const categories = []
  let count = 1
  const text = addFiller(template, random).replace(SLOT, (_, slot, at, whole) => {
    if (slot === 'thing' && random() < ITEM_SHARE) {
      const { name, category } = pickRandom(ITEMS[language], random)
      categories.push(category)
      return name
    }
    const value = pickRandom(slots.get(slot), random)
    if (slot === 'count') count = Number(value)
    if (!/(amount|price)$/.test(slot)) return value
    // "${price}" already has a currency.
    const hasCurrency = /[$£€]/.test(whole[at - 1] ?? '')
    const written = hasCurrency ? value : replaceAmounts(value, language, () => true, random)
    // "3 pens 2 each" costs 6.
    amounts.push(getMoneyValue(findNumbersInText(written)[0]) * (slot === 'each price' ? count : 1))
    return written
  })
  // The category of the item is not that of the payment if it may be a gift, or if there are several items.
  const hasCategory =
    kind === 'ADD_EXPENSE' && !kindsOfAmounts && !/\{someone\}|\{thing\}.*\{thing\}/.test(template)
  return {
    text,
    kind,
    language,
    amounts,
    category: hasCategory ? categories[0] : undefined,
    ...(kindsOfAmounts && { kindsOfAmounts }),
  }
}

/**
 * Reads the templates of a file. Each section has a kind: MISC for remarks about money that was not paid, OTHER for
 * remarks whose numbers are not money. With "ADD_INCOME;ADD_EXPENSE", each amount has its own kind.
 */
export function readTemplates(file) {
  const language = getLanguage(file)
  let kinds = []
  return readLines(file).flatMap((line) => {
    if (line.startsWith('# ')) {
      kinds = line.slice(2).split(';')
      return []
    }
    const [kind] = kinds
    return { template: line, kind, language, ...(kinds.length > 1 && { kindsOfAmounts: kinds }) }
  })
}

/** How many messages `readFilledTemplates` creates from each template. */
const FILLINGS = 10

/** Fills each template of a file several times at random. The result is always the same. */
export function readFilledTemplates(file) {
  const random = createRandom(2027)
  return readTemplates(file)
    .filter(({ template }) => template.includes('{'))
    .flatMap((row) => Array(FILLINGS).fill(row))
    .map((row) => ({
      ...fillTemplate(row, random),
      kinds: row.kindsOfAmounts ?? [row.kind],
      otherAmounts: [],
    }))
}
