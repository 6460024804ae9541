import type { Database } from '@/core/database/Database'
import { writeRecords } from './writeRecords'

/**
 * Runs a function that changes the database. Returns whether the changes were saved, and shows an error message if not.
 */
export async function tryWriteRecords(
  realm: Database,
  funcName: string,
  changeRecords: () => void,
) {
  const isSaved = await writeRecords(realm, funcName, () => {
    changeRecords()
    return true
  })
  return isSaved === true
}
