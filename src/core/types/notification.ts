import type { WeekDay } from '@/core/constants/weekDays'

export interface TransactionRemind {
  /** In UTC. */
  hour: number
  minute: number
  /** The reminder is shown only once if the list is empty. */
  days: readonly WeekDay[]
  isReminded: boolean
}

/** A reminder that is scheduled on the device, not sent by the server. */
export interface ReminderRequest {
  /** In the device's time zone. */
  time: { hour?: number; minute?: number }
  frequency: readonly WeekDay[]
}

export interface NotificationSettings {
  addTransactionRemind: TransactionRemind
  tutorialRemind: boolean
  updateRemind: boolean
}
