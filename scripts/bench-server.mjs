// Measures how long the local server takes to answer the app's requests: `npm run bench:server`.
import { installPackages } from './install.mjs'
import { run } from './run.mjs'

await installPackages()
process.exit(
  await run('node', ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'server/bench/main.ts']),
)
