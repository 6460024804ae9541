import { type Browser, type BrowserContext, chromium } from 'playwright-core'
import { type RunningServer, startServer } from '../server/startServer'
import { launchFirefox } from './firefox'
import { serveApp } from './serveApp'
import { User } from './User'
import { launchWebKit } from './webKit/launchWebKit'

const PHONE = { width: 390, height: 844 }
export const TABLET = { width: 1024, height: 768 }

const appPort = Number(process.env.APP_PORT)
const appAddress = `http://localhost:${appPort}`

interface Device {
  size?: typeof PHONE
  language?: 'en' | 'vi'
  /** By default, there are no animations. A journey could press a button that is still moving. */
  reducedMotion?: 'reduce' | 'no-preference'
  /** False for a computer with a mouse. */
  hasTouch?: boolean
  /** Runs in each page before the app, for example to remove a function that some browsers lack. */
  initScript?: () => void
}

/** Launches the browser at BROWSER_PATH: Chromium, Firefox or the WebDriver of WebKitGTK. */
async function launchBrowser(): Promise<Browser> {
  const path = process.env.BROWSER_PATH ?? ''
  if (/firefox/i.test(path)) return launchFirefox(path)
  if (/webkit/i.test(path)) return launchWebKit(path)
  return chromium.launch({ executablePath: path })
}

/** Starts the built app, a server and a browser for the journeys of a file. The server has no accounts by default. */
export function prepareJourney({ withSampleData = false } = {}) {
  let browser: Browser
  let server: RunningServer
  let stopApp: () => Promise<void>
  const devices: BrowserContext[] = []
  const errors: string[] = []

  beforeAll(async () => {
    jest.spyOn(console, 'log').mockImplementation(() => {})
    server = await startServer({
      port: Number(process.env.SERVER_PORT),
      databasePath: ':memory:',
      appUrl: appAddress,
      devProviderLogin: true,
      withSampleData,
    })
    stopApp = await serveApp(appPort)
    browser = await launchBrowser()
  })

  afterEach(async () => {
    await Promise.all(devices.splice(0).map((device) => device.close()))
    // No journey may cause an uncaught error.
    expect(errors.splice(0)).toEqual([])
  })

  afterAll(async () => {
    await browser?.close()
    await stopApp?.()
    await server?.stop()
  })

  return {
    /** Opens the app on a new device without any stored data. */
    async newUser({
      size = PHONE,
      language = 'en',
      reducedMotion = 'reduce',
      hasTouch = true,
      initScript,
    }: Device = {}) {
      const device = await browser.newContext({
        viewport: size,
        locale: language === 'vi' ? 'vi-VN' : 'en-US',
        hasTouch,
        reducedMotion,
      })
      device.setDefaultTimeout(60_000)
      device.on('weberror', (error) => errors.push(error.error().message))
      devices.push(device)
      if (initScript) await device.addInitScript(initScript)
      const user = new User(device, appAddress)
      await user.open()
      return user
    },
  }
}
