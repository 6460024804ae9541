// The local server alone: `npm run server`, with `-- --fresh` for a new world.
import { join } from 'node:path'
import { installPackages } from './install.mjs'
import { root, start } from './run.mjs'

await installPackages()

// Node runs the TypeScript files as they are; that some name no module type is no news.
const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON']
const server = start('node', [...flags, 'server/main.ts', ...process.argv.slice(2)], {
  // Half of a start goes into reading the source; what was read once is kept.
  env: { NODE_COMPILE_CACHE: join(root, '.cache', 'server', 'compiled') },
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', (code) => process.exit(code ?? 1))
