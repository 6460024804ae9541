import { client } from '@/core/server/client'
import type { Extensions } from '@/core/server/extensions'
import type { NotificationSettings } from '@/core/types/notification'
import type { UserFields } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { putNotificationSettings } from '@/data/notification/putNotificationSettings'
import { addPendingEdit, getPendingFields, sendPendingEdits } from '@/data/shared/sendEdit'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'

/** What an account can edit about itself, by kind of record. */
interface AccountFields {
  user: UserFields
  notifications: Partial<NotificationSettings>
}

/**
 * Sends what an account has edited and the server has not answered. Without a connection that waits for the next call,
 * which comes before the account is loaded again: loading first would show the former values.
 */
export async function sendUserEdits(userId: string) {
  await sendPendingEdits<UserFields>(`user/${userId}`, userId, (fields, extensions) =>
    putUser(userId, fields, extensions),
  )
  await sendPendingEdits(`notifications/${userId}`, userId, putNotificationSettings)
}

/** The server takes the profile whole. On another device, the user may have edited the other fields. */
async function putUser(
  userId: string,
  { language, ...edited }: UserFields,
  extensions: Extensions,
) {
  const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
  const profile = { ...getFullUser?.profile, ...edited }
  await client.request(UPDATE_USER_INFO, { userId, language, profile }, extensions)
}

/** Edits an account. Without a connection the edit stays pending, which is no failure. */
export async function editUser<Kind extends keyof AccountFields>(
  userId: string,
  kind: Kind,
  changes: AccountFields[Kind],
) {
  const record = `${kind}/${userId}` as const
  addPendingEdit({ record, userId, changes })
  try {
    await sendUserEdits(userId)
  } catch (error) {
    if (!getPendingFields(record, userId).length) throw error
    LoggerService({ funcName: 'editUser', text: error })
  }
}
