import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { noteUnsent } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserChange } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { putNotificationSettings } from '@/data/notification/putNotificationSettings'
import { type ChangeOrder, sendChange } from '@/data/shared/sendChange'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'
import { unsentOf } from './unsentOf'

/**
 * Sends what the signed-in account has changed and the server does not know yet. Without a connection it
 * waits for the next call, which comes before the record is loaded again: that would take the changes back.
 */
export async function sendUserChanges(userId: string) {
  if (!unsentOf(userId)) return
  await sendChange<UserChange, void>({
    thing: `user/${userId}`,
    userId,
    choose: () => unsentOf(userId) ?? {},
    request: (unsent, order) => send(userId, unsent, order),
  })
}

async function send(userId: string, unsent: UserChange, order: ChangeOrder) {
  const present = unsentOf(userId)
  if (!present) return
  // The next turn takes it along with what came in since. Until then nothing is settled, nor what was tried before.
  if (present !== unsent) throw new ServerError('Overtaken')
  const settle = () => {
    // A change that came in since is on its way itself.
    if (unsentOf(userId) === unsent) store.dispatch(noteUnsent({ userId }))
  }
  try {
    const { notifications, ...info } = unsent
    if (Object.keys(info).length) await sendInfo(userId, info, order)
    if (notifications) await putNotificationSettings(notifications, order)
  } catch (error) {
    // What the server refuses is not asked for again.
    if (error instanceof ServerError) settle()
    throw error
  }
  settle()
}

/** The server takes the profile as a whole. What was not changed here may have been on another device. */
async function sendInfo(userId: string, { language, profile }: UserChange, order: ChangeOrder) {
  const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
  const whole = { ...getFullUser?.profile, ...profile }
  await client.request(UPDATE_USER_INFO, { userId, language, profile: whole }, order)
}

/** Keeps what the account has chosen and sends it. Without a connection it waits for one, which is no failure. */
export async function sendOrKeep(userId: string, change: (former: UserChange) => UserChange) {
  store.dispatch(noteUnsent({ userId, change: change(unsentOf(userId) ?? {}) }))
  try {
    await sendUserChanges(userId)
  } catch (error) {
    if (!unsentOf(userId)) throw error
    LoggerService({ funcName: 'sendUserChanges.sendOrKeep', text: error })
  }
}
