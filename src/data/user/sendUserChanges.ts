import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { noteUnsent } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { takingTurns } from '@/core/utils/takingTurns'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'

/** A change that was held up would take the place of a newer one. */
const inTurn = takingTurns()

export const unsentOf = (userId: string) => store.getState().user.unsent[userId]

/**
 * Sends what the signed-in account has changed and the server does not know yet. Without a connection it
 * waits for the next call, which comes before the record is loaded again: that would take the changes back.
 */
export async function sendUserChanges(userId: string) {
  if (unsentOf(userId)) await inTurn(() => send(userId))
}

async function send(userId: string) {
  const unsent = unsentOf(userId)
  if (!unsent) return
  const settle = () => {
    // A change that came in since is on its way itself.
    if (unsentOf(userId) === unsent) store.dispatch(noteUnsent({ userId }))
  }
  try {
    // The server takes the profile as a whole. What was not changed here may have been on another device.
    const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
    const profile = { ...getFullUser?.profile, ...unsent.profile }
    await client.request(UPDATE_USER_INFO, { userId, language: unsent.language, profile })
  } catch (error) {
    // What the server refuses is not asked for again.
    if (error instanceof ServerError) settle()
    throw error
  }
  settle()
}
