import type { Account } from '../accounts/account.ts'
import { report } from '../base/report.ts'

interface PushMessage {
  title: string
  body: string
  data:
    | { type: 'low-budget-warning' }
    | { type: 'tutorial'; featureId: string; featureName: string }
}

/** Logs a push message instead of sending it, because this server has no push service. */
export function push(to: Account, message: PushMessage): void {
  report(`Push: ${to.address}, ${JSON.stringify(message)}`)
}
