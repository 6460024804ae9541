// The local server alone: `npm run server`, with `-- --fresh` for a new world.
import { spawn } from 'node:child_process'
import { installPackages } from './install.mjs'
import { environment, root } from './run.mjs'

await installPackages()

// Node runs the TypeScript files as they are; that some name no module type is no news.
const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON']
const server = spawn('node', [...flags, 'server/main.ts', ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: environment,
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', (code) => process.exit(code ?? 1))
