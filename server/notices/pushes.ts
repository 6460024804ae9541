import type { Account } from '../accounts/account.ts'
import { report } from '../base/report.ts'

interface Push {
  title: string
  body: string
  data:
    | { type: 'low-budget-warning' }
    | { type: 'tutorial'; featureId: string; featureName: string }
}

/** There is no push service here: what a device would be shown is printed. */
export function push(to: Account, message: Push): void {
  report(`Push: ${to.address}, ${JSON.stringify(message)}`)
}
