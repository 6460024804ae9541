import { defineTable, query, run } from '../base/database.ts'
import { refuse } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'

defineTable(
  'CREATE TABLE IF NOT EXISTS pictures (name TEXT PRIMARY KEY, type TEXT NOT NULL, bytes BLOB NOT NULL)',
)

interface Picture {
  type: string
  bytes: Uint8Array
}

const LARGEST = 5 * 1024 * 1024

/** How the file of each kind begins, in hexadecimal. */
const KINDS = [
  { type: 'image/jpeg', ending: 'jpg', start: /^ffd8ff/ },
  { type: 'image/png', ending: 'png', start: /^89504e470d0a1a0a/ },
  { type: 'image/webp', ending: 'webp', start: /^52494646.{8}57454250/ },
]

/** Keeps a picture under a name that nobody can guess, and gives the name back. */
export function storePicture(bytes: unknown): string {
  if (!(bytes instanceof Uint8Array) || bytes.length > LARGEST) refuse('Bad request')
  const start = Buffer.from(bytes.subarray(0, 12)).toString('hex')
  const kind = KINDS.find((known) => known.start.test(start)) ?? refuse('Bad request')
  const name = `${newId()}.${kind.ending}`
  run(sql`INSERT INTO pictures (name, type, bytes) VALUES (${name}, ${kind.type}, ${bytes})`)
  return name
}

/** Deletes the picture behind an address, unless an account or a profile still shows it. */
export function forgetPicture(address: string): void {
  run(sql`DELETE FROM pictures WHERE ${address} LIKE '%/files/' || name
      AND NOT EXISTS (SELECT 1 FROM accounts WHERE doc ->> 'picture' LIKE '%/files/' || name)
      AND NOT EXISTS (SELECT 1 FROM profiles WHERE doc ->> 'avatar' LIKE '%/files/' || name)`)
}

export const findPicture = (name: string): Picture | undefined =>
  query<Picture>(sql`SELECT type, bytes FROM pictures WHERE name = ${name}`)[0]
