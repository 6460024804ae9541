import type { WeekDay } from '@/core/constants/weekDays'

export interface TransactionRemind {
  /** In UTC. */
  hour: number
  minute: number
  /** None: the reminder comes once; all seven: every day. */
  days: readonly WeekDay[]
  isReminded: boolean
}

export interface NotificationSettings {
  addTransactionRemind: TransactionRemind
  tutorialRemind: boolean
  updateRemind: boolean
}
