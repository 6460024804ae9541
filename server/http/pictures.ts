import { addSetupStatement, executeSql, queryRows } from '../base/database.ts'
import { refuse } from '../base/refusal.ts'
import { createId } from '../base/secrets.ts'
import { sql } from '../base/sql.ts'

addSetupStatement(
  'CREATE TABLE IF NOT EXISTS pictures (name TEXT PRIMARY KEY, type TEXT NOT NULL, bytes BLOB NOT NULL)',
)

interface Picture {
  type: string
  bytes: Uint8Array
}

const MAX_PICTURE_BYTES = 5 * 1024 * 1024

/** The supported file types. `start` matches the first bytes of a file, in hexadecimal. */
const FILE_TYPES = [
  { type: 'image/jpeg', extension: 'jpg', start: /^ffd8ff/ },
  { type: 'image/png', extension: 'png', start: /^89504e470d0a1a0a/ },
  { type: 'image/webp', extension: 'webp', start: /^52494646.{8}57454250/ },
]

/** Stores a picture and returns its file name. The name is random, so that nobody can guess the URL. */
export function storePicture(bytes: unknown): string {
  if (!(bytes instanceof Uint8Array) || bytes.length > MAX_PICTURE_BYTES) refuse('Bad request')
  const start = Buffer.from(bytes.subarray(0, 12)).toString('hex')
  const fileType = FILE_TYPES.find((type) => type.start.test(start)) ?? refuse('Bad request')
  const name = `${createId()}.${fileType.extension}`
  executeSql(
    sql`INSERT INTO pictures (name, type, bytes) VALUES (${name}, ${fileType.type}, ${bytes})`,
  )
  return name
}

/** Deletes the picture with this URL, unless an account or a profile still uses it. */
export function deletePictureIfUnused(url: string): void {
  executeSql(sql`DELETE FROM pictures WHERE ${url} LIKE '%/files/' || name
      AND NOT EXISTS (SELECT 1 FROM accounts WHERE doc ->> 'picture' LIKE '%/files/' || name)
      AND NOT EXISTS (SELECT 1 FROM profiles WHERE doc ->> 'avatar' LIKE '%/files/' || name)`)
}

export const findPicture = (name: string): Picture | undefined =>
  queryRows<Picture>(sql`SELECT type, bytes FROM pictures WHERE name = ${name}`)[0]
