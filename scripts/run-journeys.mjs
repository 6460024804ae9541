/*
 * Exports the app for browsers into a folder of its own, then runs Jest on that export. Both steps
 * get the same server port, since the addresses are set at build time. A failed export ends the
 * script before Jest starts.
 */
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { findChromium } from './chromium.mjs'
import { findRandomPort } from './ports.mjs'
import { root, runSteps } from './run.mjs'

/** Builds the app for browsers as for a release, and runs the journeys on it. */
export async function runJourneys(files = []) {
  // A given browser skips the search, and with it any installation.
  const browser = process.env.BROWSER_PATH ?? (await findChromium())
  const serverPort = await findRandomPort()
  const appPort = await findRandomPort()
  // Relative to the project's root, where the steps run; the port in the name keeps simultaneous
  // runs apart.
  const folder = join('dist', `journeys-${appPort}`)
  // With `force`, a build that failed before creating the folder causes no second error here.
  process.on('exit', () => rmSync(join(root, folder), { recursive: true, force: true }))
  await runSteps([
    {
      title: 'Browser bundle',
      program: 'expo',
      args: ['export', '--platform', 'web', '--output-dir', folder],
      env: {
        CI: '1',
        API_URL: `http://localhost:${serverPort}/graphql`,
        METEOR_CONNECT_URL: `ws://localhost:${serverPort}/websocket`,
        GOOGLE_WEBCLIENTID: 'journeys',
        SENTRY_DSN: `http://journeys@localhost:${serverPort}/1`,
      },
    },
    {
      title: 'Journeys in a browser',
      program: 'jest',
      args: ['--config', 'e2e/jest.config.js', '--runInBand', ...files],
      env: {
        BROWSER_PATH: browser,
        APP_FOLDER: folder,
        APP_PORT: String(appPort),
        SERVER_PORT: String(serverPort),
      },
    },
  ])
}
