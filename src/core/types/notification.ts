import type { WeekDay } from '@/core/constants/weekDays'

export interface TransactionRemind {
  /** In UTC. */
  hour: number
  minute: number
  /** None: the reminder comes once; all seven: every day. */
  days: readonly WeekDay[]
  isReminded: boolean
}

/** What the device itself plans. */
export interface ReminderRequest {
  /** In the device's own time. */
  time: { hour?: number; minute?: number }
  frequency: readonly WeekDay[]
}

export interface NotificationSettings {
  addTransactionRemind: TransactionRemind
  tutorialRemind: boolean
  updateRemind: boolean
}
