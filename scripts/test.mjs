// Everything that has to hold before a change lands: `npm test`.
import { findChromium } from './chromium.mjs'
import { installPackages } from './install.mjs'
import { journeySteps } from './journey-steps.mjs'
import { runSteps } from './run.mjs'

await installPackages()
const chromium = await findChromium()

await runSteps([
  {
    title: 'Lint and format',
    program: 'biome',
    args: ['ci', '--error-on-warnings', '--colors=off'],
  },
  { title: 'Types', program: 'tsc', args: ['--noEmit'] },
  { title: 'Unit tests', program: 'jest', args: [] },
  ...journeySteps(chromium),
])
