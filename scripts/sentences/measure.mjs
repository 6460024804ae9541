// How much of what people write the app understands: node scripts/sentences/measure.mjs [--all] [FILE ...]
// Prints the shares and, with --all, every message that falls short. A file is one like en.tsv.
import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { fileURLToPath } from 'node:url'
import { parseArgs } from 'node:util'
import { judge } from './judge.mjs'

const { values, positionals } = parseArgs({
  options: { all: { type: 'boolean' } },
  allowPositionals: true,
})
const own = ['en.tsv', 'vi.tsv'].map((name) => fileURLToPath(new URL(name, import.meta.url)))

function readRow(line) {
  const [text, kind, amounts, currency, category, , alsoFine = ''] = line.split('\t')
  const others = alsoFine.split(';').filter(Boolean)
  return {
    text,
    kind,
    kinds: [kind, ...others],
    amounts: amounts.split(';').filter(Boolean).map(Number),
    otherAmounts: others.map(Number),
    currency,
    category,
  }
}

for (const file of positionals.length ? positionals : own) {
  const language = basename(file).includes('vi') ? 'vi' : 'en'
  const shares = {}
  const missed = []
  for (const line of readFileSync(file, 'utf8').trim().split('\n').slice(1)) {
    const { verdicts, read } = judge(readRow(line), language)
    for (const [name, isRight] of Object.entries(verdicts)) {
      const share = shares[name] ?? { right: 0, of: 0, '%': 0 }
      share.right += isRight ? 1 : 0
      share.of++
      share['%'] = Number(((100 * share.right) / share.of).toFixed(1))
      shares[name] = share
      if (!isRight) missed.push(`${name}: ${line.replaceAll('\t', ' | ')}\n    ${read}`)
    }
  }
  console.log(`\n${basename(file)}`)
  console.table(shares)
  if (values.all) console.log(missed.sort().join('\n'))
}
