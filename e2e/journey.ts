import { type Browser, type BrowserContext, chromium } from 'playwright-core'
import { type RunningServer, startServer } from '../server/start'
import { Person } from './Person'
import { serveApp } from './serveApp'

const PHONE = { width: 390, height: 844 }
export const TABLET = { width: 1024, height: 768 }

const appPort = Number(process.env.APP_PORT)
const appAddress = `http://localhost:${appPort}`

interface Device {
  size?: typeof PHONE
  language?: 'en' | 'vi'
  /** Nobody presses what is still on its way out; a journey would. Most see nothing move. */
  reducedMotion?: 'reduce' | 'no-preference'
  /** A computer has a mouse instead. */
  hasTouch?: boolean
}

/** What a journey walks with: the built app, a server, and new devices. Unless asked for, nobody is there yet. */
export function prepareJourney({ withWorld = false } = {}) {
  let browser: Browser
  let server: RunningServer
  let stopApp: () => Promise<void>
  const devices: BrowserContext[] = []
  const errors: string[] = []

  beforeAll(async () => {
    jest.spyOn(console, 'log').mockImplementation(() => {})
    server = await startServer({
      port: Number(process.env.SERVER_PORT),
      data: ':memory:',
      appUrl: appAddress,
      devProviderLogin: true,
      withWorld,
    })
    stopApp = await serveApp(appPort)
    browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH })
  })

  afterEach(async () => {
    await Promise.all(devices.splice(0).map((device) => device.close()))
    // Whatever a walk was about: nothing may have crashed on the way.
    expect(errors.splice(0)).toEqual([])
  })

  afterAll(async () => {
    await browser?.close()
    await stopApp?.()
    await server?.stop()
  })

  return {
    /** Somebody with a device that has never seen the app; it keeps what it stores for the walk. */
    async newPerson({
      size = PHONE,
      language = 'en',
      reducedMotion = 'reduce',
      hasTouch = true,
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
      const person = new Person(device, appAddress)
      await person.open()
      return person
    },
  }
}
