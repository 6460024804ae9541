import { AsyncLocalStorage } from 'node:async_hooks'
import { executeGraphqlRequest } from '../../../server/http/graphql'
import type { createSeededRandom } from '../createSeededRandom'
import * as sqlite from '../sqliteDouble'

export type App = typeof import('./app')

/** Tells the test what happens to the requests of an action. */
export interface RequestListener {
  /** Called when the server has processed a request that edits something. Its answer may still get lost. */
  onEdit: (isRefused: boolean) => void
  /** Called when a request gets no answer for now. The test then continues without waiting for the action. */
  onWait: () => void
}

/** One run of the app, from its start until it is closed. */
interface Run {
  device: SimulatedDevice
  isClosed: boolean
}

/** Identifies the device whose code is running. Outside of it, the server is running. */
const context = new AsyncLocalStorage<{ run: Run; listener?: RequestListener }>()

const waitForever = () => new Promise<never>(() => {})

/** The controllers of the time limits of all requests, so that the network can make a request time out. */
const timeLimits = new WeakMap<AbortSignal, AbortController>()

/** What can happen to a request with an edit. */
const FATES = [
  'answered',
  'answered',
  'lost',
  'answer lost',
  'late',
  'late',
  'doubled',
  'slow',
  'slow, answer lost',
] as const

/** Connects the devices with the server. Has its own clock, which is right. */
export class Network {
  time = Date.UTC(2026, 0, 5)
  /** Whether requests can fail. */
  isFaulty = false
  /** Delivers requests that the device has already given up, or for which it has an answer. */
  readonly lateRequests: (() => void)[] = []
  /** Continues requests for which the device is still waiting. */
  readonly slowRequests: (() => void)[] = []

  constructor(readonly random: ReturnType<typeof createSeededRandom>) {
    jest
      .spyOn(Date, 'now')
      .mockImplementation(() => this.time + (context.getStore()?.run.device.clockError ?? 0))
    jest.spyOn(AbortSignal, 'timeout').mockImplementation(() => {
      const controller = new AbortController()
      timeLimits.set(controller.signal, controller)
      return controller.signal
    })
  }

  private chooseFate(isEdit: boolean) {
    if (!this.isFaulty) return 'answered'
    if (!isEdit) return this.random(40) ? 'answered' : 'lost'
    return FATES[this.random(FATES.length)]
  }

  /** Replaces the `fetch` of all devices. */
  readonly fetch = async (_url: unknown, { headers, body, signal }: RequestInit) => {
    const { run, listener } = context.getStore() ?? {}
    const request = JSON.parse(String(body))
    const isEdit = request.extensions.editTimes !== undefined
    const token = new Headers(headers).get('authorization') ?? undefined

    const deliver = () =>
      context.exit(() => {
        this.time += this.random(200)
        const answer = executeGraphqlRequest(request, token)
        if (isEdit) listener?.onEdit('errors' in answer)
        return JSON.stringify(answer)
      })
    const answer = () => {
      const text = deliver()
      this.time += this.random(200)
      return run?.isClosed ? waitForever() : { ok: true, json: async () => JSON.parse(text) }
    }
    const fail = () => {
      if (run?.isClosed) return waitForever()
      // Either the app reaches its time limit, or the connection breaks.
      if (signal && this.random(2)) timeLimits.get(signal)?.abort()
      throw new TypeError('Failed to fetch')
    }
    const wait = () =>
      new Promise<void>((resolve) => {
        this.slowRequests.push(resolve)
        listener?.onWait()
      })

    switch (this.chooseFate(isEdit)) {
      case 'lost':
        return fail()
      case 'answer lost':
        deliver()
        return fail()
      case 'late':
        this.lateRequests.push(deliver)
        return fail()
      case 'doubled':
        this.lateRequests.push(deliver)
        return answer()
      case 'slow':
        await wait()
        return answer()
      case 'slow, answer lost':
        await wait()
        deliver()
        return fail()
      default:
        return answer()
    }
  }
}

/** A device with its own clock, storage and copy of the app. */
export class SimulatedDevice {
  app!: App
  /** The difference between the device's clock and the right time, in milliseconds. */
  clockError = 0
  private run: Run = { device: this, isClosed: true }
  private readonly secrets = new Map<string, string>()

  constructor(
    /** Must be unique, because the devices share a folder. */
    readonly name: string,
    readonly user: { id: string; token: string },
    private readonly network: Network,
  ) {}

  /** Runs what the user does on this device. */
  do<Result>(action: (app: App) => Promise<Result>, listener?: RequestListener): Promise<Result> {
    return context.run({ run: this.run, listener }, () => action(this.app))
  }

  /** Closes the app, which loses everything that it has not saved, and starts it again. */
  async restart() {
    this.run.isClosed = true
    const run = { device: this, isClosed: false }
    this.run = run
    jest.doMock('expo-sqlite', () => ({
      openDatabaseAsync: async (file: string) => this.openDatabase(file, run),
      deleteDatabaseAsync: (file: string) => sqlite.deleteDatabaseAsync(`${this.name} ${file}`),
    }))
    jest.doMock('expo-secure-store', () => ({
      getItemAsync: async (key: string) => this.secrets.get(key) ?? null,
      setItemAsync: async (key: string, value: string) => void this.secrets.set(key, value),
      deleteItemAsync: async (key: string) => void this.secrets.delete(key),
    }))
    await context.run({ run }, async () => {
      jest.isolateModules(() => {
        this.app = jest.requireActual<App>('./app')
      })
      // The app has just replaced it.
      globalThis.fetch = this.network.fetch as never
      await this.app.start(this.user.id, this.user.token)
    })
  }

  /** Opens a database that a closed app cannot write to any more. */
  private async openDatabase(file: string, run: Run) {
    const database = await sqlite.openDatabaseAsync(`${this.name} ${file}`)
    const { runAsync, withTransactionAsync } = database
    return Object.assign(database, {
      runAsync: (...args: Parameters<typeof runAsync>) =>
        run.isClosed ? waitForever() : runAsync.apply(database, args),
      withTransactionAsync: (task: () => Promise<void>) =>
        run.isClosed ? waitForever() : withTransactionAsync.call(database, task),
    })
  }
}
