/*
 * Plays random edits on three simulated devices and checks that they all end up with the expected
 * records. Each step may deliver a delayed request and then lets one device restart, open an
 * editor, close it or press its button. Beside the devices, `records` and `jars` model what the
 * server should hold, and most edits enter this model when the server processes them, whatever the
 * device learns about it. After the last step, everything is delivered and each device is compared
 * with the model. Differences do not stop the story, but are counted and logged.
 */
import { EXPENSE_CATEGORIES } from '@/core/constants/categories'
import { createSeededRandom } from '../createSeededRandom'
import { flushCallbacks } from '../flushCallbacks'
import { type Editor, type Fields, pickRandom, type Scene } from './Editor'
import { ExpectedJar } from './ExpectedJar'
import { ExpectedRecord, type Press } from './ExpectedRecord'
import { type App, Network, type RequestListener, SimulatedDevice } from './SimulatedDevice'
import {
  openAccount,
  openDeletion,
  openJars,
  openNotifications,
  openPin,
  openProfile,
  openQuickPin,
  readSettings,
} from './settingEditors'
import { type Household, setUpHousehold } from './setUpHousehold'
import { openTransaction, readTransaction, type TransactionName } from './transactionEditors'

const STEPS = 60
const HOUR = 3_600_000

const TRANSACTIONS: TransactionName[] = ['expense', 'income', 'bill', 'transfer']
const RECORDS = [...TRANSACTIONS, 'jars', 'pin', 'profile', 'account', 'notifications'] as const

/** Edits of an account are sent until the server answers, so all of them arrive. */
const SENT_UNTIL_ANSWERED = ['account', 'notifications']

/**
 * While `isSaving` is set, the editor can be closed, but its button is not pressed again.
 */
interface OpenEditor {
  editor: Editor
  isSaving: boolean
}

/**
 * A random story: An with two devices and Binh with one edit the same records at the same time, while requests get lost,
 * late and doubled, the clocks are wrong, and the app is closed now and then.
 */
export class EditStory {
  /** What happened, and each difference between a device and the expected records. */
  readonly log: string[] = []
  differenceCount = 0
  /**
   * Shared with the network and the editors. One draw more or less changes everything that follows
   * for the same seed.
   */
  private readonly random: Scene['random']
  private readonly network: Network
  private readonly openEditors = new Map<SimulatedDevice, OpenEditor>()
  private readonly records = new Map<string, ExpectedRecord>()
  private household!: Household
  private devices: SimulatedDevice[] = []
  private jars: ExpectedJar[] = []
  /** The records of this story. There are few, so that the users get in each other's way. */
  private editedRecords: (typeof RECORDS)[number][] = []
  /**
   * Counts up for all devices together, so no two edits of a story get the same number.
   */
  private lastNumber = 0

  constructor(private readonly seed: number) {
    // Seeds 1 and 2 start at 7919 and 15,838. The seed must not be 0, because the generator would
    // then return 0 forever.
    this.random = createSeededRandom(seed * 7919)
    this.network = new Network(this.random)
  }

  async run() {
    await this.setUp()
    this.network.isFaulty = true
    for (let step = 0; step < STEPS; step++) await this.takeStep()
    this.network.isFaulty = false
    // Requests that are still on their way would otherwise show up as differences.
    await this.deliverAll()
    for (const device of this.devices) await device.do((app) => app.getUserProfile())
    for (const device of this.devices) this.compare(device, await this.readRecords(device))
  }

  private async setUp() {
    const { random, network } = this
    this.household = await setUpHousehold()
    const { an, binh, transactions } = this.household
    // With seed 7, An's devices are called `7-0` and `7-1`, and Binh's is `7-2`.
    this.devices = [an, an, binh].map(
      (user, index) => new SimulatedDevice(`${this.seed}-${index}`, user, network),
    )
    for (const device of this.devices) {
      device.clockError = this.chooseClockError()
      await device.restart()
      await device.do(async (app) => {
        await app.getUserProfile()
        await app.save()
      })
      // Devices share the names of records. If several show the same name, the fields from the
      // last device count.
      for (const [name, fields] of Object.entries(await this.readRecords(device))) {
        this.records.set(name, new ExpectedRecord(fields))
      }
    }
    const familyTransactions = [transactions.expense, transactions.income]
    this.jars = EXPENSE_CATEGORIES.map(({ key }) => new ExpectedJar(key, familyTransactions))
    // Draws one or two names. The same name can be drawn twice, and then the whole story is about
    // one record.
    this.editedRecords = Array.from({ length: 1 + random(2) }, () => pickRandom(random, RECORDS))
  }

  /**
   * The draws 0, 1 and 2 give a clock that is an hour slow, right or an hour fast.
   */
  private readonly chooseClockError = () => (this.random(3) - 1) * HOUR

  private note(text: string) {
    // Keeps the last five digits of the seconds: 1,700,000,123,000 ms is logged as 123.
    const seconds = Math.round(this.network.time / 1000) % 100_000
    this.log.push(`${seconds} ${text}`)
  }

  private noteDifference(text: string) {
    this.differenceCount += 1
    this.note(`DIFFERENCE ${text}`)
  }

  private getScene({ app, user }: SimulatedDevice): Scene {
    const { random, household } = this
    const getNextNumber = () => ++this.lastNumber
    return { app, userId: user.id, household, random, getNextNumber }
  }

  private getRecord(name: string) {
    const record = this.records.get(name)
    if (!record) throw new Error(`There is no record "${name}"`)
    return record
  }

  /** Returns all records as a device shows them. */
  private readRecords(device: SimulatedDevice): Promise<Record<string, Fields>> {
    const scene = this.getScene(device)
    return device.do(async () => {
      const records = await readSettings(scene)
      for (const name of TRANSACTIONS) records[name] = await readTransaction(scene, name)
      return records
    })
  }

  private compare(device: SimulatedDevice, shown: Record<string, Fields>) {
    for (const [name, fields] of Object.entries(shown)) {
      // Copies the fields, so that the amounts of the jars do not get into the record itself. Only
      // expected fields are compared: an additional field on the device is not reported, but a
      // missing one is.
      const expected = { ...this.getRecord(name).fields }
      if (name === 'jars') for (const jar of this.jars) expected[jar.fieldName] = jar.amount
      for (const [field, value] of Object.entries(expected)) {
        const [text, expectedText] = [fields[field], value].map((one) => JSON.stringify(one))
        if (text === expectedText) continue
        this.noteDifference(`${device.name} ${name}, ${field}: ${text} instead of ${expectedText}`)
      }
    }
  }

  private async takeStep() {
    const { random, network } = this
    network.time += 2000 + random(60_000)
    // Late requests arrive in random order, slow ones in the order in which they were queued. If
    // there are none, `random(0)` is `NaN`, which `splice` treats as 0, and nothing is called.
    if (random(5) === 0) network.lateRequests.splice(random(network.lateRequests.length), 1)[0]?.()
    if (random(4) === 0) {
      network.slowRequests.shift()?.()
      await flushCallbacks()
    }
    const device = pickRandom(random, this.devices)
    const open = this.openEditors.get(device)
    // If a device has an open editor that is not saving, its button is pressed in 19/20 × 4/5 =
    // 76% of the steps that choose this device.
    if (random(20) === 0) await this.restart(device)
    else if (!open) await this.openEditor(device)
    else if (random(5) === 0) this.openEditors.delete(device)
    else if (!open.isSaving) await this.pressDone(device, open)
  }

  /** Delivers all requests that are still on their way. */
  private async deliverAll() {
    const { slowRequests, lateRequests } = this.network
    // Checks both queues again after each round, because an answered app may send further
    // requests.
    while (slowRequests.length || lateRequests.length) {
      slowRequests.shift()?.()
      await flushCallbacks()
      lateRequests.shift()?.()
    }
  }

  /** Runs an action until it ends, or until one of its requests has to wait. */
  private runUntilWaiting(
    device: SimulatedDevice,
    action: (app: App) => Promise<unknown>,
    onEdit: RequestListener['onEdit'] = () => {},
  ) {
    // A waiting request is only released by a later step, so awaiting the whole action here would
    // block the story. The action goes on in the background and ends during one of those steps.
    const waiting = Promise.withResolvers<void>()
    const end = device.do(action, { onEdit, onWait: waiting.resolve })
    return Promise.race([end, waiting.promise])
  }

  private async restart(device: SimulatedDevice) {
    this.note(`${device.name} restarts`)
    this.openEditors.delete(device)
    for (const record of this.records.values()) record.close(device)
    device.clockError = this.chooseClockError()
    await device.restart()
    // Its clock may have changed, so the device must reach the server once before the next edit.
    this.network.isFaulty = false
    await device.do((app) => app.getUserProfile())
    this.network.isFaulty = true
  }

  private async chooseEditor(device: SimulatedDevice): Promise<Editor | undefined> {
    // Binh gets no editor for the account, the notifications or the PIN, so his step passes
    // without an edit. One in 30 of An's choices is a deletion, which has an effect only for the
    // PIN, the profile and the transactions.
    const { random, household } = this
    const scene = this.getScene(device)
    const { app } = scene
    const isAn = device.user === household.an
    const isDeletion = isAn && random(30) === 0
    const name = pickRandom(random, this.editedRecords)
    switch (name) {
      case 'jars':
        return openJars(scene)
      case 'account':
        return isAn ? openAccount(scene) : undefined
      case 'notifications':
        return isAn ? openNotifications(scene) : undefined
      case 'pin':
        if (!isAn) return undefined
        if (isDeletion) return openDeletion(name, () => app.removeServerPin(household.pin))
        return random(2) ? openPin(scene) : openQuickPin(scene)
      case 'profile':
        return isDeletion
          ? openDeletion(name, () => app.removePremiumProfile(household.emptyGroup))
          : openProfile(scene)
      default:
        return isDeletion
          ? openDeletion(name, () => app.requestDeletion(household.transactions[name], false))
          : openTransaction(scene, name)
    }
  }

  private async openEditor(device: SimulatedDevice) {
    // Without an answer, the editor does not open.
    const editor = await device.do(() => this.chooseEditor(device)).catch(() => undefined)
    if (!editor) return
    const open = { editor, isSaving: false }
    this.openEditors.set(device, open)
    // In half of the cases, others can edit the record while the editor is open.
    if (this.random(2)) await this.pressDone(device, open)
  }

  private async pressDone(device: SimulatedDevice, open: OpenEditor) {
    const { editor } = open
    // Makes a change in two of three cases.
    if (this.random(3)) editor.change()
    else editor.changeAllBack()
    const canSave = await device.do(async () => editor.canSave())
    const record = this.getRecord(editor.record)
    const press = record.press(device, this.network.time, editor)
    this.note(`${device.name} ${editor.record} ${JSON.stringify(press.entries)}`)
    if (!canSave) {
      // A disabled button is correct only if the press would change nothing.
      if (Object.keys(press.entries).length) this.noteDifference('The button is disabled')
      return
    }
    const isSentUntilAnswered = SENT_UNTIL_ANSWERED.includes(editor.record)
    // Counts these edits as soon as they are sent. Their arrival is therefore ignored below, or
    // they would be counted twice.
    if (isSentUntilAnswered) record.receive(press)
    open.isSaving = true
    const save = async () => {
      // `getOutcome` turns errors into a value, so the lines below also run after a failure.
      press.outcome = await getOutcome(editor.save())
      this.note(`  ${device.name} ${editor.record} ${press.outcome}`)
      open.isSaving = false
      // After a failure, the editor stays open and can be pressed again. By the time a slow save
      // ends, the device may have closed this editor and opened another, which must stay open.
      if (press.outcome !== 'failed' && this.openEditors.get(device) === open) {
        this.openEditors.delete(device)
      }
    }
    await this.runUntilWaiting(device, save, (isRefused) => {
      if (!isSentUntilAnswered) this.receive(press, editor.record, isRefused)
    })
  }

  /** Updates the expected records when the server has processed a request. */
  private receive(press: Press, name: string, isRefused: boolean) {
    this.note(`  ${press.device.name} ${name} ${isRefused ? 'is refused' : 'arrives'}`)
    const record = this.getRecord(name)
    // Must be read before `record.receive`, which may change the fields. A deletion that arrives
    // again may be either refused or accepted.
    const isRepeatedDeletion = press.entries.isDeleted && record.fields.isDeleted
    const mustRefuse = record.receive(press)
    // The jars follow the server's actual answer, not the expected one, so a wrong answer is noted
    // once and does not also distort the amounts.
    if (!isRefused) for (const jar of this.jars) jar.receive(press, this.network.time)
    if (isRefused !== mustRefuse && !isRepeatedDeletion) {
      this.noteDifference(`The server ${isRefused ? 'refuses' : 'accepts'} an edit of ${name}`)
    }
  }
}

/** Some operations report their failures themselves, and return `false`. */
const getOutcome = (saving: Promise<unknown>) =>
  saving.then(
    (answer): Press['outcome'] => (answer === false ? 'failed' : 'answered'),
    (error: Error) => (error.name === 'ServerError' ? 'refused' : 'failed'),
  )
