import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fail, run } from './run.mjs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
const PLACES = [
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

async function installedChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  const onPath = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)))
  const { chromium } = await import('playwright-core')
  return [...onPath, ...PLACES, chromium.executablePath()].find(canRun)
}

/** The path of a Chromium for the journeys; installs one where the machine has none. */
export async function findChromium() {
  const present = await installedChromium()
  if (present) return present

  console.log('Installing Chromium for the journeys in a browser ...')
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n']
  const hasApt = spawnSync('apt-get', ['--version']).status === 0
  if (hasApt) {
    const apt = async (...args) => {
      const [program, ...rest] = [...asRoot, 'apt-get', '-qq', ...args]
      return run(program, rest, { DEBIAN_FRONTEND: 'noninteractive' }).catch(() => 1)
    }
    if ((await apt('update')) === 0) await apt('install', '-y', 'chromium')
  }
  if (!(await installedChromium())) await run('playwright-core', ['install', 'chromium'])

  const installed = await installedChromium()
  if (!installed) {
    fail(
      'No Chromium was found or could be installed. Install Chromium or Chrome, or name one in CHROMIUM_PATH.',
    )
  }
  return installed
}
