/*
 * Turns lines of the item files into short messages whose roles match the numbers in the text by
 * position.
 */
import { countNumbers } from './findNumbersInText.mjs'
import { createRandom } from './random.mjs'
import { getLanguage, listFiles, PAYMENT_KINDS, readLines } from './readMessages.mjs'

function createMessage(line, language, random) {
  const [item, kind, category, amount] = line.split('\t')
  if (!PAYMENT_KINDS.includes(kind)) throw new Error(`${item}: unknown kind "${kind}"`)
  const isAmountLast = random() < 0.8
  // Numbers within the item's name are not prices.
  const itemRoles = Array(countNumbers(item)).fill('none')
  return {
    text: isAmountLast ? `${item} ${amount}` : `${amount} ${item}`,
    kind,
    category,
    language,
    roles: isAmountLast ? [...itemRoles, 'price'] : ['price', ...itemRoles],
  }
}

/** Returns a short message for each item that people pay for, such as "tesco 38.12". */
export function readItems() {
  const random = createRandom(2027)
  // Joining item and amount can change how many numbers are found. Such messages are dropped,
  // because their roles would no longer line up.
  return listFiles('items').flatMap((file) =>
    readLines(file)
      .slice(1)
      .map((line) => createMessage(line, getLanguage(file), random))
      .filter(({ text, roles }) => countNumbers(text) === roles.length),
  )
}
