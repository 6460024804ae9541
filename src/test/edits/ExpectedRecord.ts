import type { Editor, Fields } from './Editor'
import type { SimulatedDevice } from './SimulatedDevice'

interface Entry {
  value: unknown
  time: number
  /** The values that the user has seen before. */
  seenValues: unknown[]
}

/** One press of "Done", "Save" or "Delete". */
export interface Press {
  device: SimulatedDevice
  time: number
  /** The fields that the press has set. */
  entries: Record<string, Entry>
  /** What the user knows about the press. */
  outcome: 'sending' | 'answered' | 'failed' | 'refused'
}

const isSame = (value: unknown, otherValue: unknown) =>
  JSON.stringify(value) === JSON.stringify(otherValue)

const sumShares = (shares: unknown) =>
  Object.values(shares as Record<string, number>).reduce((total, share) => total + share, 0)

/** Calculates from the order of the presses which fields a record must have. */
export class ExpectedRecord {
  private isDeleted = false
  private readonly presses: Press[] = []
  private readonly received = new Set<Press>()

  /** The present shares and the time of the latest ones. They must add up to the amount. */
  private shares: Pick<Entry, 'value' | 'time'> | undefined

  constructor(private readonly initialFields: Fields) {
    const { shares } = initialFields
    if (shares) this.shares = { value: shares, time: 0 }
  }

  /** Returns what the server has received for a field, latest press first. */
  private getReceived(field: string) {
    const entries = [...this.received].flatMap((press) => press.entries[field] ?? [])
    return entries.sort((entry, other) => other.time - entry.time)
  }

  private get amount() {
    const money = this.getReceived('money')[0]?.value ?? this.initialFields.money
    return (money as [number, string] | undefined)?.[0]
  }

  /** The latest press of each field wins. */
  get fields(): Fields {
    if (this.isDeleted) return { isDeleted: true }
    const getValue = (field: string) => {
      const [latest] = this.getReceived(field)
      return latest ? latest.value : this.initialFields[field]
    }
    const fields = Object.keys(this.initialFields).map((field) => [field, getValue(field)])
    return { ...Object.fromEntries(fields), ...(this.shares && { shares: this.shares.value }) }
  }

  /** Returns the device's own edits of a field for which it has no answer, nor for a later edit of the field. */
  private getUnanswered(device: SimulatedDevice, field: string, outcomes: Press['outcome'][]) {
    const own = this.presses.filter((press) => press.device === device && press.entries[field])
    const answered = own.filter(({ outcome }) => outcome === 'answered')
    const answeredTime = Math.max(0, ...answered.map(({ entries }) => entries[field]?.time ?? 0))
    return own.flatMap(({ entries, outcome }) => {
      const entry = entries[field]
      return entry && entry.time > answeredTime && outcomes.includes(outcome) ? entry : []
    })
  }

  /**
   * Notes a press. Fields that differ from what the editor has loaded are set now. Fields that the user has changed back
   * only replace the user's own unanswered edits.
   */
  press(device: SimulatedDevice, time: number, editor: Editor): Press {
    const { loadedFields, alwaysSent } = editor
    const wantedFields = editor.getFields()
    const entries: Press['entries'] = {}
    const getUnanswered = (field: string, outcomes: Press['outcome'][] = ['failed', 'sending']) =>
      this.getUnanswered(device, field, outcomes)
    const set = (field: string, value: unknown, editedAt = time) => {
      const seenValues = [loadedFields[field], ...getUnanswered(field).map((entry) => entry.value)]
      entries[field] = { value, time: editedAt, seenValues }
    }
    const changeBack = (field: string, value: unknown) =>
      set(field, value, 1 + Math.max(0, ...getUnanswered(field).map((entry) => entry.time)))
    const changeAllBack = (outcomes: Press['outcome'][]) => {
      for (const [field, value] of Object.entries(wantedFields)) {
        const isOpen = getUnanswered(field, outcomes).some((entry) => !isSame(entry.value, value))
        if (isOpen && !entries[field]) changeBack(field, value)
      }
    }

    for (const [field, value] of Object.entries(wantedFields)) {
      if (alwaysSent.includes(field) || !isSame(value, loadedFields[field])) set(field, value)
    }
    changeAllBack(['failed'])
    if (!Object.keys(entries).length) changeAllBack(['failed', 'sending'])
    const shares = editor.getShares()
    if (entries.money && shares && !entries.shares) {
      if (entries.money.time === time) set('shares', shares)
      else changeBack('shares', shares)
    }
    const press: Press = { device, time, entries, outcome: 'sending' }
    this.presses.push(press)
    return press
  }

  /** Notes that the app was closed on a device. It cannot receive any answers to its requests then. */
  close(device: SimulatedDevice) {
    for (const press of this.presses) {
      if (press.device === device && press.outcome === 'sending') press.outcome = 'failed'
    }
  }

  /** Notes that the server has received a request of the press. Returns whether the server must refuse it. */
  receive(press: Press): boolean {
    const { isDeleted, shares, money } = press.entries
    if (isDeleted) {
      const times = [...this.received].flatMap(({ entries }) => Object.values(entries))
      if (times.some(({ time }) => time > press.time)) return true
      this.isDeleted = true
      return false
    }
    if (this.isDeleted) return true
    const [latestMoney] = this.getReceived('money')
    const isNewAmount = money !== undefined && money.time >= (latestMoney?.time ?? 0)
    const isLatest = shares !== undefined && shares.time >= (this.shares?.time ?? 0)
    if (isLatest && !isNewAmount && sumShares(shares.value) !== this.amount) return true
    this.received.add(press)
    if (isLatest) this.shares = shares
    else if (isNewAmount && shares && sumShares(this.shares?.value) !== this.amount) {
      // The later shares belong to another amount.
      this.shares = { value: shares.value, time: this.shares?.time ?? 0 }
    }
    return false
  }
}
