import type { Database } from '@/core/database/Database'
import { reportFailure } from './reportFailure'

/**
 * Runs a function that changes the database, and returns its result. If the changes cannot be saved, shows an error
 * message and returns undefined.
 */
export async function writeRecords<Result>(
  realm: Database,
  funcName: string,
  changeRecords: () => Result,
): Promise<Result | undefined> {
  try {
    return await realm.write(changeRecords)
  } catch (error) {
    reportFailure(funcName, error)
    return undefined
  }
}
