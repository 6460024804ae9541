import type { Database } from '@/core/database/Database'
import { reportFailure } from './reportFailure'

/** Runs a change in a database write and returns its result, or reports a failure and returns `undefined`. */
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
