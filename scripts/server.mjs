// Starts only the local server: `npm run server`. To reset the sample data, add `-- --fresh`.
import { join } from 'node:path'
import { installPackages } from './install.mjs'
import { root, start } from './run.mjs'

await installPackages()

// Node runs the TypeScript files directly, and would warn that `package.json` sets no module type.
const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON']
const server = start('node', [...flags, 'server/main.ts', ...process.argv.slice(2)], {
  // Compiling the source takes half of the start time, so cache the result.
  env: { NODE_COMPILE_CACHE: join(root, '.cache', 'server', 'compiled') },
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', (code) => process.exit(code ?? 1))
