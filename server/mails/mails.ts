import { defineCollection, toRecords } from '../base/collection.ts'
import { query } from '../base/database.ts'
import { report } from '../base/report.ts'
import { newId } from '../base/secrets.ts'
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
  mails.put({ _id: newId(), createdAt: now(), ...mail })
  report(`Mail: ${mail.kind}, ${mail.address}, ${mail.link}`)
}

export function latestMails(): Mail[] {
  return toRecords(query(sql`SELECT doc FROM mails ORDER BY rowid DESC LIMIT 100`))
}
