// Trains the model with the messages in this folder and writes its weights into the app: npm run train
// With "-- --without messages/en-7,templates/vi-3", it skips these files.
import { execFileSync } from 'node:child_process'
import { parseArgs } from 'node:util'

if (!process.features.typescript) {
  console.error(
    'This Node cannot run TypeScript. Use npm run train, which runs the version of the project.',
  )
  process.exit(1)
}

const { values } = parseArgs({ options: { without: { type: 'string', default: '' } } })
const { trainInThreads } = await import('./trainInThreads.mjs')
const { listFiles, resolvePath } = await import('./readMessages.mjs')
const { writeWeights } = await import('./writeWeights.mjs')
writeWeights(await trainInThreads(values.without.split(',').filter(Boolean)))

// Lists the examples that are misread. There should be none.
const measure = [resolvePath('measure.mjs'), '--all', ...listFiles('examples')]
execFileSync(process.execPath, [...process.execArgv, ...measure], { stdio: 'inherit' })
