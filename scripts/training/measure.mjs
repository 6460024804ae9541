// Prints the share of messages that the app analyzes correctly, by default for all files in heldOut. With --all, it also
// prints each message with an error.
//   npx node scripts/training/measure.mjs [--all] [FILE ...]
import { basename } from 'node:path'
import { parseArgs } from 'node:util'
import { evaluateMessage } from './evaluateMessage.mjs'
import { getLanguage, listFiles, readMessages } from './readMessages.mjs'
import { readFilledTemplates } from './templates.mjs'

const { values, positionals } = parseArgs({
  options: { all: { type: 'boolean' } },
  allowPositionals: true,
})

const formatMessage = ({ text, kinds, amounts, currency, category }) =>
  [text, kinds.join(' or '), amounts.join(' and '), currency, category].join(' | ')

for (const file of positionals.length ? positionals : listFiles('heldOut')) {
  const language = getLanguage(file)
  const results = {}
  const errors = []
  const messages = file.endsWith('.txt') ? readFilledTemplates(file) : readMessages(file)
  for (const message of messages) {
    const { checks, summary } = evaluateMessage(message, language)
    for (const [name, isCorrect] of Object.entries(checks)) {
      const result = results[name] ?? { correct: 0, of: 0, '%': 0 }
      result.correct += isCorrect ? 1 : 0
      result.of++
      result['%'] = Number(((100 * result.correct) / result.of).toFixed(1))
      results[name] = result
      if (!isCorrect) errors.push(`${name}: ${formatMessage(message)}\n    ${summary}`)
    }
  }
  console.log(`\n${basename(file)}`)
  console.table(results)
  if (values.all) console.log(errors.sort().join('\n'))
}
