import type { Database } from '@/core/database/Database'
import { writeRecords } from './writeRecords'

/** Runs a change in a database write. Returns whether it was saved, and reports a failure. */
export async function tryWriteRecords(realm: Database, funcName: string, change: () => void) {
  const isSaved = await writeRecords(realm, funcName, () => {
    change()
    return true
  })
  return isSaved === true
}
