/*
 * Imitates the objects that Playwright hands out, on top of `WebDriver` and `Locator`. Each
 * context starts a driver of its own, and its page passes calls on to that driver or builds a
 * locator from a first step. Timeouts set on the context apply to every wait of the driver.
 */
import type { Browser, BrowserContextOptions } from 'playwright-core'
import type { Step } from './findElements'
import { Locator, toKeyCode, toTextPattern } from './Locator'
import { pause, WebDriver } from './WebDriver'

interface RoleOptions {
  name?: string | RegExp
  exact?: boolean
  checked?: boolean
  includeHidden?: boolean
}

function createPage(driver: WebDriver, context: object) {
  const locate = (step: Step) => new Locator(driver, [step])
  return {
    context: () => context,
    goto: (url: string) => driver.send('/url', { url }),
    goBack: () => driver.send('/back'),
    // The context has a single window, so closing the page swaps it for an empty one and the
    // session can go on.
    close: () => driver.replacePage(),
    title: () => driver.evaluate('document.title'),
    evaluate: (action: unknown, arg?: unknown) => driver.evaluate(String(action), arg),
    // Functions are sent as source text, so they cannot use variables from the test. An error in
    // the page ends the wait at once, and only a falsy result is tried again.
    waitForFunction: (action: unknown) =>
      driver.waitUntil(() => driver.evaluate<unknown>(String(action))),
    waitForTimeout: pause,
    setViewportSize: (size: { width: number; height: number }) => driver.resize(size),
    locator: (selector: string, { hasText }: { hasText?: string } = {}) =>
      locate({ by: 'css', selector, text: hasText ? toTextPattern(hasText) : undefined }),
    getByRole: (role: string, { name, exact, ...options }: RoleOptions = {}) =>
      locate({ by: 'role', role, name: name ? toTextPattern(name, exact) : undefined, ...options }),
    getByText: (text: string | RegExp) => locate({ by: 'text', text: toTextPattern(text) }),
    getByPlaceholder: (text: string, { exact = false } = {}) =>
      locate({ by: 'placeholder', text: toTextPattern(text, exact) }),
    keyboard: {
      // A plus sign separates keys only after another character: "Shift+Tab" gives two keys, while
      // "+" alone stays a key.
      press: (keys: string) => driver.pressKeys(keys.split(/(?<=.)\+/).map(toKeyCode)),
      async type(text: string, { delay = 0 } = {}) {
        for (const key of text) {
          await driver.pressKeys([key])
          await pause(delay)
        }
      },
    },
  }
}

/**
 * Launches WebKitGTK through its WebDriver program, because Playwright can only control its own build of WebKit. The
 * result has the part of Playwright's interface that most journeys use. Other journeys fail with "is not a function".
 */
export function launchWebKit(path: string): Browser {
  const browser = {
    async newContext({ viewport, locale }: BrowserContextOptions) {
      const driver = await WebDriver.start(path, locale)
      if (viewport) await driver.resize(viewport)
      const context = {
        newPage: async () => createPage(driver, context),
        setDefaultTimeout(timeout: number) {
          driver.timeout = timeout
        },
        // Uncaught errors are not reported.
        on: () => undefined,
        close: () => driver.close(),
      }
      return context
    },
    // Each context stops its own driver program, so nothing is left to close here.
    close: async () => undefined,
  }
  return browser as unknown as Browser
}
