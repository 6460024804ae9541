// Runs all checks that a change must pass: `npm test`.
import { installPackages } from './install.mjs'
import { runSteps } from './run.mjs'
import { runJourneys } from './run-journeys.mjs'

await installPackages()
await runSteps([
  {
    title: 'Lint and format',
    program: 'biome',
    args: ['ci', '--error-on-warnings', '--colors=off'],
  },
  { title: 'Types', program: 'tsc', args: ['--noEmit'] },
  { title: 'Code without a caller', program: 'knip', args: ['--no-progress'] },
  { title: 'Unit tests', program: 'jest', args: [] },
])
// Starts after the steps above have finished. If their promise rejects, the script ends before it
// gets here.
await runJourneys()
