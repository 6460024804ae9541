import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'
import { serveApp } from './serveApp'

export const PHONE = { width: 390, height: 844 }
export const TABLET = { width: 1024, height: 768 }

const appPort = Number(process.env.APP_PORT)
export const APP_ADDRESS = `http://localhost:${appPort}`

interface Device {
  size?: typeof PHONE
  language?: 'en' | 'vi'
}

/** What a journey walks with: one served app, one browser, a new device for each walk. */
export function prepareBrowser() {
  let browser: Browser
  let stopApp: () => Promise<void>
  const devices: BrowserContext[] = []
  const errors: string[] = []

  beforeAll(async () => {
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
  })

  return {
    /** A device that has never seen the app; its storage lasts as long as the walk. */
    async newDevice({ size = PHONE, language = 'en' }: Device = {}) {
      const device = await browser.newContext({
        viewport: size,
        locale: language === 'vi' ? 'vi-VN' : 'en-US',
        hasTouch: true,
      })
      devices.push(device)
      return device
    },
    async openApp(device: BrowserContext, path = '/'): Promise<Page> {
      const page = await device.newPage()
      page.on('pageerror', (error) => errors.push(error.message))
      await page.goto(APP_ADDRESS + path)
      return page
    },
  }
}
