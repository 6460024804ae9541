/*
 * Keeps outgoing mails in a database collection and in the log, and reads the newest ones back for
 * display. Nothing leaves the server.
 */
import { defineCollection, parseRecords } from '../base/collection.ts'
import { queryRows } from '../base/database.ts'
import { logEvent } from '../base/logEvent.ts'
import { createId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'
import { now } from '../base/time.ts'

export interface Mail {
  _id: string
  kind: 'verification' | 'new password' | 'invitation'
  address: string
  link: string
  createdAt: number
}

/** Mails are stored instead of sent. The page at /mails shows them. */
const mails = defineCollection<Mail, never>({ name: 'mails', indexes: [], audience: () => [] })

export function sendMail(mail: Pick<Mail, 'kind' | 'address' | 'link'>): void {
  mails.put({ _id: createId(), createdAt: now(), ...mail })
  logEvent(`Mail: ${mail.kind}, ${mail.address}, ${mail.link}`)
}

export function getLatestMails(): Mail[] {
  // Sorted by rowid and not by createdAt, so mails stored within the same millisecond still appear
  // in reverse order of insertion.
  return parseRecords(queryRows(sql`SELECT doc FROM mails ORDER BY rowid DESC LIMIT 100`))
}
