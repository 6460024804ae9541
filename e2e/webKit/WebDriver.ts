import { spawn } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

interface Size {
  width: number
  height: number
}

const POLL_INTERVAL = 50

export const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration))

function findFreePort() {
  return new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const address = server.address()
      server.close(() => resolve(typeof address === 'object' ? (address?.port ?? 0) : 0))
    })
  })
}

/** Writes settings that make WebKitGTK report `prefers-reduced-motion`. Returns their folder. */
function createSettings() {
  const folder = mkdtempSync(join(tmpdir(), 'webkit-'))
  mkdirSync(join(folder, 'gtk-3.0'))
  writeFileSync(join(folder, 'gtk-3.0', 'settings.ini'), '[Settings]\ngtk-enable-animations=0\n')
  return folder
}

/** Controls one browser window through the WebDriver protocol. The browser forgets its data when it closes. */
export class WebDriver {
  timeout = 30_000
  private session = ''

  private constructor(
    private readonly address: string,
    private readonly stop: () => void,
  ) {}

  /** Starts a driver program and a browser. Each driver program controls only one browser. */
  static async start(path: string, locale = 'en-US') {
    const port = await findFreePort()
    const settings = createSettings()
    const language = locale.replace('-', '_')
    const program = spawn(path, [`--port=${port}`], {
      stdio: 'ignore',
      env: {
        ...process.env,
        LANGUAGE: language,
        LC_ALL: `${language}.UTF-8`,
        XDG_CONFIG_HOME: settings,
      },
    })
    const driver = new WebDriver(`http://127.0.0.1:${port}`, () => {
      program.kill()
      rmSync(settings, { recursive: true, force: true })
    })
    await driver.waitUntil(() => driver.request('GET', '/status').catch(() => undefined))
    const { sessionId } = await driver.request<{ sessionId: string }>('POST', '/session', {
      capabilities: { alwaysMatch: { timeouts: { script: 120_000 } } },
    })
    driver.session = `/session/${sessionId}`
    return driver
  }

  /** Sends a command about the open page. */
  send<Result>(command: string, body: object = {}) {
    return this.request<Result>('POST', this.session + command, body)
  }

  /** Calls a function until it returns something truthy. The error message says what it was waiting for. */
  async waitUntil<Result>(
    check: () => Promise<Result>,
    awaited: unknown = check,
  ): Promise<NonNullable<Result>> {
    const deadline = performance.now() + this.timeout
    while (performance.now() < deadline) {
      const result = await check()
      if (result) return result
      await pause(POLL_INTERVAL)
    }
    throw new Error(`Waited ${this.timeout} ms for ${awaited}`)
  }

  /** Runs a function or an expression in the page. */
  async evaluate<Result>(code: string, ...args: unknown[]): Promise<Result> {
    const script = `
      const [respond, ...args] = [...arguments].reverse()
      const run = async () => {
        const result = (${code})
        return typeof result === 'function' ? result(...args.reverse()) : result
      }
      run().then((result) => respond({ result }), (error) => respond({ error: String(error) }))`
    const { result, error } = await this.send<{ result: Result; error?: string }>(
      '/execute/async',
      { script, args },
    )
    if (error) throw new Error(error)
    return result
  }

  /** Resizes the window for a page of this size. WebKitGTK opens no window narrower than about 450 pixels. */
  async resize({ width, height }: Size) {
    await this.send('/window/rect', { width, height })
    const page = await this.evaluate<Size>('({ width: innerWidth, height: innerHeight })')
    await this.send('/window/rect', {
      width: 2 * width - page.width,
      height: 2 * height - page.height,
    })
    await this.waitUntil(() => this.evaluate(`innerHeight === ${height}`))
    // The app draws its new layout in the next frame.
    await this.evaluate('new Promise((resolve) => setTimeout(resolve, 200))')
  }

  /** Presses keys together, such as Shift and Tab. */
  async pressKeys(keys: string[]) {
    const actions = [
      ...keys.map((value) => ({ type: 'keyDown', value })),
      ...keys.toReversed().map((value) => ({ type: 'keyUp', value })),
    ]
    await this.send('/actions', { actions: [{ type: 'key', id: 'keyboard', actions }] })
  }

  async click(x: number, y: number) {
    const actions = [
      { type: 'pointerMove', duration: 0, x: Math.round(x), y: Math.round(y) },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ]
    await this.send('/actions', { actions: [{ type: 'pointer', id: 'mouse', actions }] })
  }

  /** Closes the page and opens an empty one, which has the same stored data. */
  async replacePage() {
    const { handle } = await this.send<{ handle: string }>('/window/new', { type: 'tab' })
    await this.request('DELETE', `${this.session}/window`)
    await this.send('/window', { handle })
  }

  async close() {
    await this.request('DELETE', this.session).catch(() => undefined)
    this.stop()
  }

  private async request<Result>(method: string, path: string, body?: object): Promise<Result> {
    const response = await fetch(this.address + path, { method, body: JSON.stringify(body) })
    const { value } = (await response.json()) as { value: Result & { message?: string } }
    if (!response.ok) throw new Error(`${path}: ${value.message}`)
    return value
  }
}
