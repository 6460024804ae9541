// The shortest messages, "tesco 38.12", made of lists of what people pay for: they teach words that no message has.
import { readFileSync } from 'node:fs'
import { filesIn, languageOf, PAYMENTS } from './messages.mjs'
import { numbersIn } from './numbers.mjs'
import { newRandom } from './random.mjs'

const countNumbers = (text) => numbersIn(text).length

function toMessage(line, language, random) {
  const [thing, kind, category, amount] = line.split('\t')
  if (!PAYMENTS.includes(kind)) throw new Error(`${thing}: unknown kind "${kind}"`)
  const isBehind = random() < 0.8
  const own = Array(countNumbers(thing)).fill('none')
  return {
    text: isBehind ? `${thing} ${amount}` : `${amount} ${thing}`,
    kind,
    category,
    language,
    roles: isBehind ? [...own, 'price'] : ['price', ...own],
  }
}

export function readThings() {
  const random = newRandom(2027)
  return filesIn('things').flatMap((file) => {
    const lines = readFileSync(file, 'utf8').trim().split('\n').slice(1)
    return lines
      .map((line) => toMessage(line, languageOf(file), random))
      .filter(({ text, roles }) => countNumbers(text) === roles.length)
  })
}
