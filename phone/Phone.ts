import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import vm from 'node:vm'
import { App } from './device/App'
import { isHidden, type View } from './device/Drawing'

/** The app takes two presses at one place for one when no finger could do them so soon. */
const SHORTEST_PAUSE = 500
const TOUCH_TIME = 30
const LOOK_AGAIN = 20
const LONGEST_WAIT = 60_000

const bundle = new vm.Script(readFileSync(process.env.PHONE_BUNDLE ?? '', 'utf8'))

const BUTTONS = ['button', 'link', 'radio', 'tab']

const textOf = ({ props, children }: View): string =>
  [props.text, ...children.filter((child) => !isHidden(child)).map(textOf)].join('')

const isText = ({ name }: View) => name === 'RCTText'

const isButton = ({ props }: View) =>
  BUTTONS.includes(String(props.role ?? props.accessibilityRole ?? ''))

const labelOf = (view: View) => String(view.props.accessibilityLabel ?? textOf(view))

const fits = (text: string, wanted: string | RegExp) =>
  typeof wanted === 'string' ? text === wanted : wanted.test(text)

/** An Android phone with the app on it, and somebody who reads what it shows and presses what it names. */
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

  /** Errors so far, and values that a phone would not take. */
  get faults() {
    return [...this.app.faults, ...this.app.drawing.rejected]
  }

  /** Whether the back button has led out of the app. */
  get hasLeftApp() {
    return this.app.hasLeft
  }

  /** Ends the app and starts it anew. */
  restart() {
    this.app.stop()
    this.app = this.start()
  }

  throwAway() {
    this.app.stop()
    rmSync(this.storage.folder, { recursive: true })
  }

  async sees(text: string | RegExp) {
    await this.find(isText, textOf, text)
  }

  async presses(name: string | RegExp) {
    const button = await this.find(isButton, labelOf, name)
    await wait(Math.max(0, this.pressedAt + SHORTEST_PAUSE - performance.now()))
    this.pressedAt = performance.now()
    this.touch('topTouchStart', button)
    await wait(TOUCH_TIME)
    this.touch('topTouchEnd', button)
  }

  async writes(placeholder: string, text: string) {
    const isField = ({ name }: View) => name.includes('TextInput')
    const field = await this.find(isField, ({ props }) => String(props.placeholder), placeholder)
    this.app.drawing.send(field, 'topFocus')
    this.app.drawing.send(field, 'topChange', { text, eventCount: 1 })
  }

  /** Presses the phone's own back button. */
  goesBack() {
    const dialog = this.app.drawing.getDialog()
    if (dialog) this.app.drawing.send(dialog, 'topRequestClose')
    else this.app.emit('hardwareBackPress')
  }

  /** "resize" leaves it to the app to make room for the keyboard, "pan" moves the whole window. */
  async hasKeyboardMode(mode: 'resize' | 'pan') {
    await this.waitFor(() => this.app.keyboardMode === mode, `keyboard mode "${mode}"`)
  }

  private touch(type: string, view: View) {
    const touch = { identifier: 1, target: view.tag, pageX: 5, pageY: 5, timestamp: Date.now() }
    const touches = type === 'topTouchStart' ? [touch] : []
    this.app.drawing.send(view, type, { touches, changedTouches: [touch] })
  }

  /** Waits for the last of the views that are called so. */
  private find(
    isMeant: (view: View) => boolean,
    nameOf: (view: View) => string,
    wanted: string | RegExp,
  ): Promise<View> {
    const look = () =>
      this.app.drawing.getShown().findLast((view) => isMeant(view) && fits(nameOf(view), wanted))
    return this.waitFor(look, `"${wanted}"`)
  }

  private async waitFor<Found>(look: () => Found | undefined, what: string): Promise<Found> {
    const end = performance.now() + LONGEST_WAIT
    for (;;) {
      const found = look()
      if (found) return found
      if (performance.now() > end) {
        const texts = this.app.drawing.getShown().filter(isText).map(textOf)
        throw new Error(`No ${what} on the screen: ${texts.join(' | ')}`)
      }
      await wait(LOOK_AGAIN)
    }
  }
}
