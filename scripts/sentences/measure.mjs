// How much of what people write the app understands: npx node scripts/sentences/measure.mjs [--all] [FILE ...]
// Prints the shares and, with --all, every message that falls short. Without a file it takes those kept aside.
import { basename } from 'node:path'
import { parseArgs } from 'node:util'
import { readFilled } from './frames.mjs'
import { judge } from './judge.mjs'
import { filesIn, languageOf, readMessages } from './messages.mjs'

const { values, positionals } = parseArgs({
  options: { all: { type: 'boolean' } },
  allowPositionals: true,
})

const tell = ({ text, kinds, amounts, currency, category }) =>
  [text, kinds.join(' or '), amounts.join(' and '), currency, category].join(' | ')

for (const file of positionals.length ? positionals : filesIn('aside')) {
  const language = languageOf(file)
  const shares = {}
  const missed = []
  for (const row of file.endsWith('.txt') ? readFilled(file) : readMessages(file)) {
    const { verdicts, read } = judge(row, language)
    for (const [name, isRight] of Object.entries(verdicts)) {
      const share = shares[name] ?? { right: 0, of: 0, '%': 0 }
      share.right += isRight ? 1 : 0
      share.of++
      share['%'] = Number(((100 * share.right) / share.of).toFixed(1))
      shares[name] = share
      if (!isRight) missed.push(`${name}: ${tell(row)}\n    ${read}`)
    }
  }
  console.log(`\n${basename(file)}`)
  console.table(shares)
  if (values.all) console.log(missed.sort().join('\n'))
}
