import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import vm from 'node:vm'
import { App } from './device/App'
import { isHidden, type View } from './device/ViewTree'

/** In milliseconds. The app ignores a second press at the same place within this time. */
const MIN_PRESS_INTERVAL = 500
const TOUCH_DURATION = 30
const SEARCH_INTERVAL = 20
const SEARCH_TIMEOUT = 60_000

const bundle = new vm.Script(readFileSync(process.env.PHONE_BUNDLE ?? '', 'utf8'))

const BUTTONS = ['button', 'link', 'radio', 'tab']

const getText = ({ props, children }: View): string =>
  [props.text, ...children.filter((child) => !isHidden(child)).map(getText)].join('')

const isText = ({ name }: View) => name === 'RCTText'

const isButton = ({ props }: View) =>
  BUTTONS.includes(String(props.role ?? props.accessibilityRole ?? ''))

const getLabel = (view: View) => String(view.props.accessibilityLabel ?? getText(view))

const matches = (text: string, expected: string | RegExp) =>
  typeof expected === 'string' ? text === expected : expected.test(text)

/**
 * Simulates an Android phone with the app, and a user who finds texts and controls by what the screen shows.
 */
export class Phone {
  private readonly storage = {
    folder: mkdtempSync(join(tmpdir(), 'tavi-ro-phone-')),
    secrets: new Map<string, string>(),
  }
  private app = this.start()
  private pressedAt = Number.NEGATIVE_INFINITY

  private start() {
    mkdirSync(join(this.storage.folder, 'SQLite'), { recursive: true })
    return new App(bundle, this.storage)
  }

  /** The errors of the app, and the prop values that a phone would reject. */
  get errors() {
    return [...this.app.errors, ...this.app.viewTree.rejectedProps]
  }

  /** Whether the back button has closed the app. */
  get hasExitedApp() {
    return this.app.hasExited
  }

  /** Stops the app and starts it again with the same stored data. */
  restart() {
    this.app.stop()
    this.app = this.start()
  }

  dispose() {
    this.app.stop()
    rmSync(this.storage.folder, { recursive: true })
  }

  async sees(text: string | RegExp) {
    await this.find(isText, getText, text)
  }

  async presses(name: string | RegExp) {
    const button = await this.find(isButton, getLabel, name)
    await wait(Math.max(0, this.pressedAt + MIN_PRESS_INTERVAL - performance.now()))
    this.pressedAt = performance.now()
    this.touch('topTouchStart', button)
    await wait(TOUCH_DURATION)
    this.touch('topTouchEnd', button)
  }

  async writes(placeholder: string, text: string) {
    const isField = ({ name }: View) => name.includes('TextInput')
    const field = await this.find(isField, ({ props }) => String(props.placeholder), placeholder)
    this.app.viewTree.send(field, 'topFocus')
    this.app.viewTree.send(field, 'topChange', { text, eventCount: 1 })
  }

  /** Presses the back button of the phone. */
  pressesBack() {
    const dialog = this.app.viewTree.getDialog()
    if (dialog) this.app.viewTree.send(dialog, 'topRequestClose')
    else this.app.emit('hardwareBackPress')
  }

  /**
   * Waits for a keyboard mode. With "resize" the app makes room for the keyboard, with "pan" Android moves
   * the whole window.
   */
  async waitForKeyboardMode(mode: 'resize' | 'pan') {
    await this.waitFor(() => this.app.keyboardMode === mode, `keyboard mode "${mode}"`)
  }

  private touch(type: string, view: View) {
    const touch = { identifier: 1, target: view.tag, pageX: 5, pageY: 5, timestamp: Date.now() }
    const touches = type === 'topTouchStart' ? [touch] : []
    this.app.viewTree.send(view, type, { touches, changedTouches: [touch] })
  }

  /** Waits for a view and returns it. If several match, returns the last one, which is in front. */
  private find(
    isCandidate: (view: View) => boolean,
    getName: (view: View) => string,
    expected: string | RegExp,
  ): Promise<View> {
    const findView = () =>
      this.app.viewTree
        .getVisibleViews()
        .findLast((view) => isCandidate(view) && matches(getName(view), expected))
    return this.waitFor(findView, `"${expected}"`)
  }

  private async waitFor<Result>(
    findView: () => Result | undefined,
    description: string,
  ): Promise<Result> {
    const end = performance.now() + SEARCH_TIMEOUT
    for (;;) {
      const result = findView()
      if (result) return result
      if (performance.now() > end) {
        const texts = this.app.viewTree.getVisibleViews().filter(isText).map(getText)
        throw new Error(`No ${description} on the screen: ${texts.join(' | ')}`)
      }
      await wait(SEARCH_INTERVAL)
    }
  }
}
