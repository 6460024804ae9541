import type { Database } from '@/core/database/Database'
import { reportFailure } from './reportFailure'

/** Answers whether the device has kept the change; a failure is reported under the operation's name. */
export async function changeRecords(realm: Database, funcName: string, change: () => void) {
  try {
    await realm.write(change)
    return true
  } catch (error) {
    reportFailure(funcName, error)
    return false
  }
}
