import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { noteUnsent } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserChange } from '@/core/types/user'
import { type ChangeOrder, sendChange } from '@/data/shared/sendChange'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'

export const unsentOf = (userId: string) => store.getState().user.unsent[userId]

/**
 * Sends what the signed-in account has changed and the server does not know yet. Without a connection it
 * waits for the next call, which comes before the record is loaded again: that would take the changes back.
 */
export async function sendUserChanges(userId: string) {
  if (!unsentOf(userId)) return
  await sendChange<UserChange, void>({
    thing: `user/${userId}`,
    userId,
    prepare: () => unsentOf(userId) ?? {},
    request: (unsent, order) => send(userId, unsent, order),
  })
}

async function send(userId: string, unsent: UserChange, order: ChangeOrder) {
  const settle = () => {
    // A change that came in since is on its way itself.
    if (unsentOf(userId) === unsent) store.dispatch(noteUnsent({ userId }))
  }
  // The turn before has taken everything along.
  if (unsentOf(userId) !== unsent) return
  try {
    // The server takes the profile as a whole. What was not changed here may have been on another device.
    const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
    const profile = { ...getFullUser?.profile, ...unsent.profile }
    await client.request(UPDATE_USER_INFO, { userId, language: unsent.language, profile }, order)
  } catch (error) {
    // What the server refuses is not asked for again.
    if (error instanceof ServerError) settle()
    throw error
  }
  settle()
}
