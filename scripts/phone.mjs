// Tests the Android app without a phone: `npm run phone`.
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { installPackages } from './install.mjs'
import { findRandomPort } from './ports.mjs'
import { runSteps } from './run.mjs'

await installPackages()

/**
 * Chosen before the build, because the bundle is built with the server's addresses and the walk
 * must get the same port.
 */
const serverPort = await findRandomPort()
const folder = mkdtempSync(join(tmpdir(), 'tavi-ro-phone-'))
// A failed step ends the script through `process.exit`, which still fires this event, so the
// folder is deleted then too. Handlers of this event cannot wait for promises, hence the
// synchronous call.
process.on('exit', () => rmSync(folder, { recursive: true }))
const bundle = join(folder, 'app.js')
await runSteps([
  {
    title: 'Android bundle',
    program: 'expo',
    args: [
      'export:embed',
      '--platform=android',
      '--dev=false',
      '--minify=false',
      '--entry-file=index.ts',
      `--bundle-output=${bundle}`,
    ],
    env: {
      CI: '1',
      EXPO_OVERRIDE_METRO_CONFIG: 'phone/metro.config.js',
      API_URL: `http://localhost:${serverPort}/graphql`,
      METEOR_CONNECT_URL: `ws://localhost:${serverPort}/websocket`,
    },
  },
  {
    title: 'A walk without a phone',
    program: 'jest',
    args: ['--config', 'phone/jest.config.js', '--runInBand', ...process.argv.slice(2)],
    env: { PHONE_BUNDLE: bundle, SERVER_PORT: String(serverPort) },
  },
])
