/*
 * Opens editors for jars, pins and other settings, and reads the same settings back for
 * comparison. Jars and the pin's look are loaded from the server and then changed as a draft. The
 * other editors choose their value when they are opened and always send it. Editors with the same
 * record name, such as the three uses of `pin`, edit one record, so their field names match those
 * that `readSettings` returns for it.
 */
import type { BudgetJar } from '@/core/types/jar'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { type JarField, toJarFields } from '@/data/jar/jarFields'
import { createEditor, type Fields, pickRandom, type Scene } from './Editor'

/**
 * Each inner list holds the fields that one screen shows and saves together. An editor covers one
 * screen, while `readSettings` reads the fields of all of them.
 */
const JAR_SCREENS: JarField[][] = [['amount'], ['threshold', 'isReminded'], ['percent']]

/** Moves a part of each jar's percentage to the next jar, so that they still add up to 100. */
function changePercents({ getNextNumber }: Scene, jars: BudgetJar[]): BudgetJar[] {
  // The part lies between 0 and 0.99, so a multiple of 100 changes nothing. For example, the
  // number 125 gives 0.25: a jar with 10 percent after one with 50 gets 10 * 0.75 + 50 * 0.25 =
  // 20.
  const part = (getNextNumber() % 100) / 100
  return jars.map((jar, index) => {
    // For the first jar, index -1 means the last one. The jars thus form a ring in which each part
    // taken from one jar arrives in another. The old percentages are read here, not those already
    // changed.
    const previous = jars.at(index - 1)?.incomeAutoSplitPercent ?? 0
    const percent = jar.incomeAutoSplitPercent * (1 - part) + previous * part
    return { ...jar, incomeAutoSplitPercent: Math.round(percent * 1e6) / 1e6 }
  })
}

/** Changes about two of the six jars. */
const changeJars = ({ random, getNextNumber }: Scene, jars: BudgetJar[]) =>
  jars.map((jar): BudgetJar => {
    if (random(3)) return jar
    const number = getNextNumber()
    const lowBudgetThreshold = { amount: number, isReminded: random(2) === 0 }
    // Sets the amount and the threshold whichever screen is open, because `describe` leaves out
    // the fields that are not shown.
    return { ...jar, amount: 1000 + number, lowBudgetThreshold }
  })

export async function openJars(scene: Scene) {
  const { app, household, random } = scene
  const shown = pickRandom(random, JAR_SCREENS)
  const loaded = await app.requestJars(household.family)
  const read = toJarFields(loaded, shown)
  const describe = (draft: BudgetJar[]): Fields => ({ ...toJarFields(draft, shown) })
  return createEditor({
    record: 'jars',
    loaded,
    describe,
    change: (draft) => (shown.includes('percent') ? changePercents : changeJars)(scene, draft),
    // Looks at the pending edits as well as the loaded values. A user who returns to the loaded
    // value may still have to replace an edit that is under way.
    canSave(draft) {
      const pending = app.getPendingFields<Fields>(`jars/${household.family}`)
      return Object.keys(app.pickDifferentFields(describe(draft), [read, ...pending])).length > 0
    },
    save: (budgetJars) =>
      app.updateServerJars(household.family, 'VND', { budgetJars, shown, read }),
  })
}

const describePin = ({ title, color, iconName }: PinnedPage) => ({ title, color, iconName })

/**
 * Returns undefined if the pin is not in the list, for example because another edit has deleted
 * it.
 */
export async function openPin(scene: Scene) {
  const { app, household, random, getNextNumber } = scene
  const pins = await app.requestPins(household.family)
  const loaded = pins.find(({ _id }) => _id === household.pin)
  if (!loaded) return undefined
  return createEditor({
    record: 'pin',
    loaded,
    describe: describePin,
    change: (draft) =>
      random(2)
        ? { ...draft, title: `June ${getNextNumber()}` }
        : { ...draft, color: pickRandom(random, ['ACCENT1', 'ACCENT2', 'ACCENT3'] as const) },
    // Sends title, color and icon together, although a change touches only one of the first two.
    // The loaded pin goes along to show what the user started from.
    save: (draft) =>
      app.updateServerPin({ _id: household.pin, changes: describePin(draft), read: loaded }),
  })
}

/** Returns an editor whose fields are always sent, whatever the record contains. */
const createSetting = <Draft extends object>(
  record: string,
  loaded: Draft,
  save: (draft: Draft) => Promise<unknown>,
) =>
  createEditor({
    record,
    loaded,
    describe: (draft) => ({ ...draft }) as Fields,
    // The value was chosen before the editor was opened, so neither a change nor changing
    // everything back has an effect here.
    change: (draft) => draft,
    save,
    alwaysSent: Object.keys(loaded),
  })

/**
 * A deletion is treated as a setting with the single field `isDeleted`, the same form in which a
 * deleted record is read back.
 */
export const openDeletion = (record: string, remove: () => Promise<unknown>) =>
  createSetting(record, { isDeleted: true }, remove)

export function openAccount({ app, random, getNextNumber }: Scene) {
  const name = `An ${getNextNumber()}`
  const language = pickRandom(random, ['en', 'vi'] as const)
  // Only guests are saved in the local database.
  const database = undefined as never
  // Edits either the name or the language, so that edits from two devices can concern different
  // fields of the account and must both survive.
  return createSetting('account', random(2) ? { name } : { language }, (changes) =>
    app.updateCurrentUser(database, changes),
  )
}

export function openNotifications({ app, random, getNextNumber }: Scene) {
  const isOn = random(2) === 0
  const days = ['Mon' as const]
  const changes = pickRandom(random, [
    { addTransactionRemind: { hour: getNextNumber() % 24, minute: 0, days, isReminded: isOn } },
    { tutorialRemind: isOn },
    { updateRemind: isOn },
  ])
  return createSetting('notifications', changes, app.editNotificationSettings)
}

/**
 * Uses the record name `pin` as `openPin` does, but a field of its own, so this edit must not undo
 * a new title or color.
 */
export const openQuickPin = ({ app, household, random }: Scene) =>
  createSetting('pin', { isQuickPin: random(2) === 0 }, (changes) =>
    app.updateServerPin({ _id: household.pin, changes }),
  )

/**
 * Edits the group without transactions, the one that can be deleted, so the records in the family
 * and in the other group are not affected.
 */
export function openProfile({ app, household, random, getNextNumber }: Scene) {
  const name = `Home ${getNextNumber()}`
  const code = pickRandom(random, ['VND', 'USD', 'EUR'])
  const changes = random(2) ? { name } : { currencies: [{ code, type: 'DEFAULT' as const }] }
  return createSetting('profile', changes, (settings) =>
    app.updateAccountProfile(settings, household.emptyGroup),
  )
}

/** Returns the fields of all settings that the user can see, by record. */
export async function readSettings(scene: Scene): Promise<Record<string, Fields>> {
  const { app, household, userId } = scene
  const { userProfile } = await app.getUserProfile()
  const profile = userProfile?.accountProfiles.find(({ _id }) => _id === household.emptyGroup)
  const shared = {
    jars: { ...toJarFields(await app.requestJars(household.family), JAR_SCREENS.flat()) },
    profile: profile ? { name: profile.name, currencies: profile.currencies } : { isDeleted: true },
  }
  // Other members are compared only by what they share with An: the jars and the profile.
  if (userId !== household.an.id) return shared
  const user = app.getUser()
  const pins = await app.requestPins(household.family)
  const pin = pins.find(({ _id }) => _id === household.pin)
  const quickPinIds = await app.requestQuickPinIds(household.family)
  return {
    ...shared,
    account: { name: user?.profile?.name, language: user?.language },
    notifications: { ...(await app.requestNotificationSettings()) },
    pin: pin
      ? { ...describePin(pin), isQuickPin: quickPinIds?.includes(household.pin) }
      : { isDeleted: true },
  }
}
