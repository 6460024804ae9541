// The journeys in a real browser, on a fresh bundle: `npm run journeys [-- file]`.
import { findChromium } from './chromium.mjs'
import { installPackages } from './install.mjs'
import { journeySteps } from './journey-steps.mjs'
import { runSteps } from './run.mjs'

await installPackages()
await runSteps(journeySteps(await findChromium(), process.argv.slice(2)))
