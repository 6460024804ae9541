import { type Browser, firefox } from 'playwright-core'

type SendCommand = (method: string, params: object) => Promise<unknown>

/** The part of Playwright's internals that `launchFirefox` changes. */
interface Internals {
  _connection: { toImpl: (browser: Browser) => { _browserSession: { send: SendCommand } } }
}

/**
 * Lets React notice the text that Playwright writes into a field. Playwright sets the value by script, and React ignores
 * an event whose value it already knows.
 */
function resetKnownValue() {
  const listener = ({ target, isTrusted }: Event) => {
    const field = target as { _valueTracker?: { setValue: (value: string) => void } }
    if (!isTrusted) field._valueTracker?.setValue('')
  }
  addEventListener('input', listener, true)
}

/**
 * Launches an ordinary Firefox. Playwright always sends it a command for the colour scheme, which Firefox does not know
 * before version 154. Without this change, no page would open.
 */
export async function launchFirefox(executablePath: string): Promise<Browser> {
  const browser = await firefox.launch({
    channel: 'moz-firefox',
    executablePath,
    firefoxUserPrefs: { 'ui.prefersReducedMotion': 1 },
  })
  const { _connection } = browser as unknown as Internals
  const session = _connection.toImpl(browser)._browserSession
  const send = session.send.bind(session)
  session.send = async (method, params) =>
    method === 'emulation.setMediaFeaturesOverride' ? {} : send(method, params)

  const newContext = browser.newContext.bind(browser)
  browser.newContext = async (options) => {
    const context = await newContext(options)
    await context.addInitScript(resetKnownValue)
    return context
  }
  return browser
}
