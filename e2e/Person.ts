import type { BrowserContext, Page } from 'playwright-core'
import { mailedLink } from './mailedLink'

export const PASSWORD = 'Secret-1'

/** The app takes two presses at one place for one when no finger could do them so soon. */
const SHORTEST_PAUSE = 500

/** Somebody in front of the app, who reads what it shows and presses what it names. */
export class Person {
  private current: Page | undefined
  private pressedAt = Number.NEGATIVE_INFINITY
  private readonly device: BrowserContext
  private readonly appAddress: string

  constructor(device: BrowserContext, appAddress: string) {
    this.device = device
    this.appAddress = appAddress
  }

  get page(): Page {
    if (!this.current) throw new Error('The app is not open')
    return this.current
  }

  /** Opens the app anew, as after a restart, or through a mailed link. */
  async open(link = this.appAddress) {
    await this.current?.close()
    this.current = await this.device.newPage()
    await this.page.goto(link)
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor()
  }

  async presses(name: string | RegExp) {
    const named = { name, exact: typeof name === 'string' }
    const control = this.page
      .getByRole('button', named)
      .or(this.page.getByRole('link', named))
      .or(this.page.getByRole('radio', named))
      .or(this.page.getByRole('tab', named))
      .filter({ visible: true })
      .last()
    await this.page.waitForTimeout(Math.max(0, this.pressedAt + SHORTEST_PAUSE - performance.now()))
    await control.click()
    this.pressedAt = performance.now()
  }

  async writes(placeholder: string, text: string) {
    const field = this.page.getByPlaceholder(placeholder, { exact: true })
    await field.filter({ visible: true }).last().fill(text)
  }

  /** Sends a message in the chat that is open. */
  async tells(text: string) {
    await this.writes('Type or say something...', text)
    await this.presses('Send')
  }

  /** From the first screen to the home of a guest who counts in đồng. */
  async startsAsGuest() {
    await this.presses('Continue without account')
    await this.presses('English')
    await this.presses('Continue')
    await this.presses(/Vietnamese Dong/)
    await this.presses('Continue')
    await this.sees('Hi, Trial User!')
  }

  /** Opens another profile from home. */
  async switchesTo(profile: string) {
    await this.presses(/^Switch profile/)
    await this.presses(new RegExp(profile))
    await this.page.getByRole('button', { name: `Switch profile: ${profile}` }).waitFor()
  }

  /** From the form to the sign-in screen, with the address verified on the way. */
  async signsUp(name: string, email: string) {
    await this.writes('Enter Name', name)
    await this.writes('Enter Email', email)
    await this.writes('Enter Password', PASSWORD)
    await this.presses('Sign Up')
    await this.sees('Verify Email')
    await this.open(await mailedLink(email, 'verification'))
    await this.presses('Go to login screen')
  }

  async signsIn(email: string, password = PASSWORD) {
    await this.writes('Enter Email', email)
    await this.writes('Enter Password', password)
    await this.presses('Sign In')
  }
}
