import type { Database } from '@/core/database/Database'
import { reportFailure } from './reportFailure'

/**
 * Changes the device's records and answers what the change gives. When the device does not keep it, the
 * failure is reported under the operation's name and there is no answer.
 */
export async function writeRecords<Result>(
  realm: Database,
  funcName: string,
  change: () => Result,
): Promise<Result | undefined> {
  try {
    return await realm.write(change)
  } catch (error) {
    reportFailure(funcName, error)
    return undefined
  }
}
