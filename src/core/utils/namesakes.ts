import type { SharedMember } from '@/core/types/accountProfile'

const isSameName = (one: SharedMember, other: SharedMember) =>
  one.userProfileName?.trim().toLowerCase() === other.userProfileName?.trim().toLowerCase()

/** Returns the email addresses of members who have the same name as another member, by user id. */
export function findNamesakeEmails(members: readonly SharedMember[]): Record<string, string> {
  const people = members.filter(({ userId, userProfileName }) => userId && userProfileName)
  const namesakes = people.filter((member) =>
    people.some((other) => other !== member && isSameName(other, member)),
  )
  return Object.fromEntries(
    namesakes.flatMap(({ userId, emailAddress }) => (emailAddress ? [[userId, emailAddress]] : [])),
  )
}

/** The names of the fields that contain the id and name of a member. They differ between types of records. */
const NAME_FIELDS = [
  ['memberId', 'userProfileName'],
  ['userId', 'userProfileName'],
  ['_id', 'userProfileName'],
  ['_id', 'name'],
  ['senderId', 'senderProfileName'],
] as const

/**
 * Adds email addresses to the names that several members have: "An" becomes "An (an@example.com)". Includes nested
 * objects and lists.
 */
export function addEmailsToNamesakes<Value>(
  record: Value,
  namesakes: Record<string, string>,
): Value {
  if (record === null || typeof record !== 'object') return record
  if (Array.isArray(record))
    return record.map((entry) => addEmailsToNamesakes(entry, namesakes)) as Value
  if (Object.getPrototypeOf(record) !== Object.prototype) return record
  const copy: Record<string, unknown> = Object.fromEntries(
    Object.entries(record).map(([field, value]) => [field, addEmailsToNamesakes(value, namesakes)]),
  )
  for (const [idField, nameField] of NAME_FIELDS) {
    const address = namesakes[String(copy[idField])]
    const name = copy[nameField]
    const isPlain = typeof name === 'string' && name !== '' && !name.endsWith(`(${address})`)
    if (address && isPlain) copy[nameField] = `${name} (${address})`
  }
  return copy as Value
}
