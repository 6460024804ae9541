// Learns to read from the messages in this folder, and writes the weights that app and server read: npm run learn
// With "-- --without en-7,vi-3" it learns nothing from those files, to see how it does on them.
import { execFileSync } from 'node:child_process'
import { parseArgs } from 'node:util'

if (!process.features.typescript) {
  console.error('This needs the Node that the project brings along: npm run learn')
  process.exit(1)
}

const { values } = parseArgs({ options: { without: { type: 'string', default: '' } } })
const { learnTogether } = await import('./learnTogether.mjs')
const { fileOf, filesIn } = await import('./messages.mjs')
const { writeWeights } = await import('./writeWeights.mjs')
writeWeights(await learnTogether(values.without.split(',').filter(Boolean)))

// All examples have to be read right.
const measure = [fileOf('measure.mjs'), '--all', ...filesIn('examples')]
execFileSync(process.execPath, [...process.execArgv, ...measure], { stdio: 'inherit' })
