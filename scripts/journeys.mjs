// Builds the app and runs the journeys in a real browser: `npm run journeys [-- file]`.
import { installPackages } from './install.mjs'
import { runJourneys } from './run-journeys.mjs'

await installPackages()
await runJourneys(process.argv.slice(2))
