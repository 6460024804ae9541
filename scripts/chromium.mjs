/*
 * Looks for a Chromium browser that can be run, and installs one only if the search finds none.
 * The system's package manager gets the first try, then Playwright's download. The search runs
 * again after each stage, so a browser that is found decides the outcome, not an installer's exit
 * code.
 */
import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fail, run } from './run.mjs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
const OTHER_PATHS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

const canRun = (path) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

async function findInstalledChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  // The order of PATH outranks the order of NAMES: every name is tried in the first folder before
  // the second.
  const onPath = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)))
  const { chromium } = await import('playwright-core')
  // Playwright names its path even if nothing is installed there, so this one needs the check too.
  return [...onPath, ...OTHER_PATHS, chromium.executablePath()].find(canRun)
}

/** Returns the path of a Chromium browser for the journeys, and installs one if the machine has none. */
export async function findChromium() {
  const existing = await findInstalledChromium()
  if (existing) return existing

  console.log('Installing Chromium for the journeys in a browser ...')
  // With `-n`, sudo fails instead of waiting for a password.
  const rootPrefix = process.getuid?.() === 0 ? [] : ['sudo', '-n']
  const hasApt = spawnSync('apt-get', ['--version']).status === 0
  if (hasApt) {
    const apt = async (...args) => {
      const [program, ...rest] = [...rootPrefix, 'apt-get', '-qq', ...args]
      // A missing sudo rejects the promise; as code 1, it leads on to Playwright.
      return run(program, rest, { DEBIAN_FRONTEND: 'noninteractive' }).catch(() => 1)
    }
    if ((await apt('update')) === 0) await apt('install', '-y', 'chromium')
  }
  if (!(await findInstalledChromium())) await run('playwright-core', ['install', 'chromium'])

  const installed = await findInstalledChromium()
  if (!installed) {
    fail(
      'No Chromium was found or could be installed. Install Chromium or Chrome, or name one in CHROMIUM_PATH.',
    )
  }
  return installed
}
