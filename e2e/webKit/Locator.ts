/*
 * Describes elements as a list of steps and turns each action into code that runs in the page.
 * `run` joins the action with the source of `findElements`, so the search happens again for every
 * call and no element is kept between calls. Waiting is left to the driver's `waitUntil`, which
 * repeats a check until it succeeds or the time is up.
 */
import { findElements, type Step, type TextPattern } from './findElements'
import type { WebDriver } from './WebDriver'

interface Box {
  x: number
  y: number
  width: number
  height: number
}

const KEY_CODES: Record<string, string> = {
  Backspace: '\uE003',
  Tab: '\uE004',
  Enter: '\uE007',
  Shift: '\uE008',
  Control: '\uE009',
  Escape: '\uE00C',
  Space: ' ',
  ArrowLeft: '\uE012',
  ArrowUp: '\uE013',
  ArrowRight: '\uE014',
  ArrowDown: '\uE015',
}

/**
 * WebDriver expects special keys as single characters. A key that is not in the table, such as
 * "a", stands for itself.
 */
export const toKeyCode = (key: string) => KEY_CODES[key] ?? key

/**
 * A RegExp cannot travel to the page as JSON, so its source and flags are sent. "Forgot password?"
 * becomes `Forgot password\?` with the flag "i", and an exact match adds `^` and `$` and respects
 * case.
 */
export function toTextPattern(text: string | RegExp, isExact = false): TextPattern {
  if (text instanceof RegExp) return { source: text.source, flags: text.flags }
  const source = text.replace(/\s+/g, ' ').replace(/[$()*+./?[\\\]^{|}-]/g, '\\$&')
  return isExact ? { source: `^${source}$`, flags: '' } : { source, flags: 'i' }
}

/** Finds elements anew for each action and waits until the action is possible, as Playwright's locators do. */
export class Locator {
  constructor(
    private readonly driver: WebDriver,
    private readonly steps: Step[],
  ) {}

  /**
   * Each call returns a new locator and leaves this one as it was, so a locator can be kept and
   * refined in several ways.
   */
  private add = (step: Step) => new Locator(this.driver, [...this.steps, step])
  filter = (_visible: { visible: true }) => this.add({ by: 'visible' })
  or = ({ steps }: Locator) => this.add({ by: 'or', steps })
  first = () => this.add({ by: 'index', index: 0 })
  last = () => this.add({ by: 'index', index: -1 })

  count = () => this.run<number>('(elements) => elements.length')
  inputValue = () => this.run<string>('([field]) => field.value')
  boundingBox = () => this.run<Box>('([element]) => element.getBoundingClientRect().toJSON()')
  evaluate = (action: unknown) => this.run(`([element]) => (${action})(element)`)

  async waitFor({ state = 'visible' } = {}) {
    // For "detached", hidden elements count too, so the wait goes on until none is in the page.
    // Otherwise only visible ones count.
    const awaited = state === 'detached' ? this : this.filter({ visible: true })
    await this.driver.waitUntil(
      async () => (await awaited.count()) > 0 === (state === 'visible'),
      `${JSON.stringify(this.steps)} to be ${state}`,
    )
  }

  async click() {
    let previous = ''
    const { x, y } = await this.driver.waitUntil(
      async () => {
        const center = await this.findFreeCenter()
        // The click waits for two checks in a row with the same center, so an element that is
        // still moving is not clicked where it no longer is.
        const isStill = center && previous === JSON.stringify(center)
        previous = JSON.stringify(center)
        return isStill ? center : undefined
      },
      `${JSON.stringify(this.steps)} to be clickable`,
    )
    await this.driver.click(x, y)
  }

  async focus() {
    await this.waitFor()
    await this.run('([element]) => element.focus()')
  }

  async press(key: string) {
    await this.focus()
    await this.driver.pressKeys([toKeyCode(key)])
  }

  async fill(text: string) {
    await this.waitFor()
    await this.run(
      `([field], text) => {
        field.focus()
        // React replaces the setter of the field itself and would ignore the event.
        Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value').set.call(field, text)
        field.dispatchEvent(new InputEvent('input', { bubbles: true }))
      }`,
      text,
    )
  }

  /** Returns the center of the element, or null if another element covers it. */
  private findFreeCenter() {
    // A child of the element may lie at its center, such as an icon in a button, hence `contains`
    // instead of a comparison.
    return this.run<{ x: number; y: number } | null>(`([element]) => {
      if (!element) return null
      // The nearest place may be below a sticky header.
      for (const block of ['nearest', 'center']) {
        element.scrollIntoView({ block, inline: block })
        const { x, y, width, height } = element.getBoundingClientRect()
        const center = { x: x + width / 2, y: y + height / 2 }
        if (element.contains(document.elementFromPoint(center.x, center.y))) return center
      }
      return null
    }`)
  }

  /** Runs a function in the page with the array of elements that the locator finds. */
  private run<Result>(action: string, ...args: unknown[]) {
    // The source of both functions becomes part of the code, while the steps and arguments are
    // sent as data.
    const code = `(steps, ...args) => (${action})((${findElements})(steps), ...args)`
    return this.driver.evaluate<Result>(code, this.steps, ...args)
  }
}
