import { client } from '@/core/server/client'
import type { RequestExtensions } from '@/core/server/extensions'
import type { NotificationSettings } from '@/core/types/notification'
import type { UserFields } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { updateServerNotificationSettings } from '@/data/notification/updateServerNotificationSettings'
import { addPendingEdit, getPendingFields, sendPendingEdits } from '@/data/shared/sendEdit'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'

/** The editable fields of a user's account and of its notification settings. */
interface AccountFields {
  user: UserFields
  notifications: Partial<NotificationSettings>
}

/**
 * Sends the pending edits of an account. Call this before loading the account, so that the answer contains them.
 * Without a connection, the edits stay pending until the next call.
 */
export async function sendPendingAccountEdits(userId: string) {
  await sendPendingEdits<UserFields>(`user/${userId}`, userId, (fields, extensions) =>
    updateUser(userId, fields, extensions),
  )
  await sendPendingEdits(`notifications/${userId}`, userId, updateServerNotificationSettings)
}

/** Saves edited fields. The server replaces the whole user profile, so the unchanged fields are loaded first. */
async function updateUser(
  userId: string,
  { language, ...edited }: UserFields,
  extensions: RequestExtensions,
) {
  const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
  const profile = { ...getFullUser?.profile, ...edited }
  await client.request(UPDATE_USER_INFO, { userId, language, profile }, extensions)
}

/** Saves changes to an account. Without a connection, the changes are sent later, and the promise still resolves. */
export async function editAccount<Kind extends keyof AccountFields>(
  userId: string,
  recordKind: Kind,
  changes: AccountFields[Kind],
) {
  const record = `${recordKind}/${userId}` as const
  addPendingEdit({ record, userId, changes })
  try {
    await sendPendingAccountEdits(userId)
  } catch (error) {
    if (!getPendingFields(record, userId).length) throw error
    LoggerService({ funcName: 'editUser', text: error })
  }
}
