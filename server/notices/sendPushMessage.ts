import type { Account } from '../accounts/account.ts'
import { logEvent } from '../base/logEvent.ts'

interface PushMessage {
  title: string
  body: string
  data:
    | { type: 'low-budget-warning' }
    | { type: 'tutorial'; featureId: string; featureName: string }
}

/** Logs a push message instead of sending it, because this server has no push service. */
export function sendPushMessage(to: Account, message: PushMessage): void {
  logEvent(`Push: ${to.address}, ${JSON.stringify(message)}`)
}
