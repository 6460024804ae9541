import type { BrowserContext, Page } from 'playwright-core'
import { waitForMailedLink } from './waitForMailedLink'

export const PASSWORD = 'Secret-1'

/** In milliseconds. The app ignores a second press at the same place within this time. */
const MIN_PRESS_INTERVAL = 500

/** Uses the app as a user does: finds texts, controls and fields by what the screen shows. */
export class User {
  private currentPage: Page | undefined
  private pressedAt = Number.NEGATIVE_INFINITY
  private readonly device: BrowserContext
  private readonly appAddress: string

  constructor(device: BrowserContext, appAddress: string) {
    this.device = device
    this.appAddress = appAddress
  }

  get page(): Page {
    if (!this.currentPage) throw new Error('The app is not open')
    return this.currentPage
  }

  /** Closes the page, if there is one, and opens the app or a link from a mail in a new page. */
  async open(link = this.appAddress) {
    await this.currentPage?.close()
    this.currentPage = await this.device.newPage()
    await this.page.goto(link)
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).first().waitFor()
  }

  async presses(name: string | RegExp) {
    const nameOptions = { name, exact: typeof name === 'string' }
    const control = this.page
      .getByRole('button', nameOptions)
      .or(this.page.getByRole('link', nameOptions))
      .or(this.page.getByRole('radio', nameOptions))
      .or(this.page.getByRole('tab', nameOptions))
      .filter({ visible: true })
      .last()
    await this.page.waitForTimeout(
      Math.max(0, this.pressedAt + MIN_PRESS_INTERVAL - performance.now()),
    )
    await control.click()
    this.pressedAt = performance.now()
  }

  async writes(placeholder: string, text: string) {
    const field = this.page.getByPlaceholder(placeholder, { exact: true })
    await field.filter({ visible: true }).last().fill(text)
  }

  /** Sends a message in the open chat. */
  async sends(text: string) {
    await this.writes('Type or say something...', text)
    await this.presses('Send')
  }

  /** Continues from the first screen to home as a guest whose currency is Vietnamese Dong. */
  async startsAsGuest() {
    await this.presses('Continue without account')
    await this.presses('English')
    await this.presses('Continue')
    await this.presses(/Vietnamese Dong/)
    await this.presses('Continue')
    await this.sees('Hi, Trial User!')
  }

  /** Switches to another profile on the home screen. */
  async switchesTo(profile: string) {
    await this.presses(/^Switch profile/)
    await this.presses(new RegExp(profile))
    await this.page.getByRole('button', { name: `Switch profile: ${profile}` }).waitFor()
  }

  /** Fills in the sign-up form, verifies the email address and returns to the sign-in screen. */
  async signsUp(name: string, email: string) {
    await this.writes('Enter Name', name)
    await this.writes('Enter Email', email)
    await this.writes('Enter Password', PASSWORD)
    await this.presses('Sign Up')
    await this.sees('Verify Email')
    await this.open(await waitForMailedLink(email, 'verification'))
    await this.presses('Go to login screen')
  }

  async signsIn(email: string, password = PASSWORD) {
    await this.writes('Enter Email', email)
    await this.writes('Enter Password', password)
    await this.presses('Sign In')
  }
}
