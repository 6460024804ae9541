/*
 * Keeps one settings record per account, under the account id, and merges partial updates into it.
 * Reading falls back to defaults that are built in memory and stay unstored until the first save.
 * A save starts from the fields that pickLatestFields returns, fills the gaps from the current
 * settings, checks the reminder and stores the complete record.
 */
import { DAY_OF_WEEK } from '../../src/core/constants/weekDays.ts'
import type { Account } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import type { Extensions } from '../base/extensions.ts'
import { pickLatestFields } from '../base/fieldTimes.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'

interface NotificationSettings {
  /** The id of the account. */
  _id: string
  addTransactionRemind: {
    /** The hour in UTC. The app converts it to the time zone of the device. */
    hour: number
    minute: number
    days: string[]
    isReminded: boolean
  }
  tutorialRemind: boolean
  updateRemind: boolean
}

const notificationSettings = defineCollection<NotificationSettings, never>({
  name: 'notification_settings',
  indexes: [],
  audience: () => [],
})

const DAYS: string[] = DAY_OF_WEEK.map(({ key }) => key)

/** Returns the default settings, with a reminder at 21:00 in Vietnam. */
const createDefaultSettings = (_id: string): NotificationSettings => ({
  _id,
  addTransactionRemind: { hour: 14, minute: 0, days: DAYS, isReminded: true },
  tutorialRemind: true,
  updateRemind: true,
})

export const getNotificationSettings = (account: Account) =>
  notificationSettings.get(account._id) ?? createDefaultSettings(account._id)

/**
 * Both ends count as valid, so an hour of 0 or 23 passes and 24 does not.
 */
const isBetween = (value: number, last: number) => value >= 0 && value <= last

export function saveNotificationSettings(
  account: Account,
  input: Input<'NotificationSettingInput'> | null | undefined,
  extensions: Extensions,
): void {
  const changes = pickLatestFields('notifications', account._id, input ?? {}, extensions)
  const before = getNotificationSettings(account)
  // Without reminder changes this is empty, and the whole reminder keeps its values. With 14:00
  // stored, a change of only the hour to 7 gives 7:00.
  const reminder = changes.addTransactionRemind ?? {}
  const hour = reminder.hour ?? before.addTransactionRemind.hour
  const minute = reminder.minute ?? before.addTransactionRemind.minute
  // A null entry becomes a text that is not in DAYS, so the check below refuses it instead of
  // dropping it silently.
  const days = reminder.days?.map((day) => day ?? '') ?? before.addTransactionRemind.days
  if (!isBetween(hour, 23) || !isBetween(minute, 59) || days.some((day) => !DAYS.includes(day))) {
    refuse('Bad request')
  }
  notificationSettings.put({
    _id: account._id,
    addTransactionRemind: {
      hour,
      minute,
      days,
      isReminded: reminder.isReminded ?? before.addTransactionRemind.isReminded,
    },
    tutorialRemind: changes.tutorialRemind ?? before.tutorialRemind,
    updateRemind: changes.updateRemind ?? before.updateRemind,
  })
}
