import type { createSeededRandom } from '../createSeededRandom'
import type { App } from './SimulatedDevice'
import type { Household } from './setUpHousehold'

/** The fields of a record as the user sees them. The values can be compared as JSON. */
export type Fields = Record<string, unknown>

interface EditorOptions<Draft> {
  /** The name of the record, such as "bill". */
  record: string
  loaded: Draft
  /** Returns the fields that the editor shows. */
  describe: (draft: Draft) => Fields
  /** Makes a random change. */
  change: (draft: Draft) => Draft
  /** Whether the button is active. It always is by default. */
  canSave?: (draft: Draft) => boolean
  save: (draft: Draft) => Promise<unknown>
  /** The fields that are sent even if they have not changed. */
  alwaysSent?: readonly string[]
  /** Returns the shares that are sent with the amount. */
  describeShares?: (draft: Draft) => Fields
}

/** A place in the app where a user edits a record. */
export function createEditor<Draft>({
  record,
  loaded,
  alwaysSent = [],
  ...options
}: EditorOptions<Draft>) {
  let draft = loaded
  return {
    record,
    alwaysSent,
    loadedFields: options.describe(loaded),
    getFields: () => options.describe(draft),
    getShares: () => options.describeShares?.(draft),
    change() {
      draft = options.change(draft)
    },
    changeAllBack() {
      draft = loaded
    },
    canSave: () => options.canSave?.(draft) ?? true,
    save: () => options.save(draft),
  }
}

export type Editor = ReturnType<typeof createEditor>

/** What an editor needs to know about the user, the device and the records. */
export interface Scene {
  app: App
  userId: string
  household: Household
  random: ReturnType<typeof createSeededRandom>
  /** Returns a number that no other edit has used. */
  getNextNumber: () => number
}

export const pickRandom = <Value>(random: Scene['random'], values: readonly Value[]) =>
  values[random(values.length)] as Value
