import type { Database } from '@/core/database/Database'
import { writeRecords } from './writeRecords'

/** Answers whether the device has kept the change; a failure is reported under the operation's name. */
export async function changeRecords(realm: Database, funcName: string, change: () => void) {
  const isKept = await writeRecords(realm, funcName, () => {
    change()
    return true
  })
  return isKept === true
}
