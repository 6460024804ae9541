import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserInfo } from '@/core/types/user'
import { takingTurns } from '@/core/utils/takingTurns'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'

/** A record that was held up would take the place of a newer one. */
const inTurn = takingTurns()

/**
 * Sends what the server does not know yet of the user's record. Without a connection it waits for the
 * next call, which comes before the record is loaded again: that would take the changes back.
 */
export async function sendUserChanges() {
  if (!getUserInfo(store.getState())?.unsent) return
  await inTurn(sendRecord)
}

async function sendRecord() {
  const user = getUserInfo(store.getState())
  if (!user?.unsent) return
  const { _id: userId, unsent } = user
  try {
    // The server takes the profile as a whole. What was not changed here may have been on another device.
    const { getFullUser } = await client.request(GET_OWN_PROFILE, { userId })
    const profile = { ...getFullUser?.profile, ...unsent.profile }
    await client.request(UPDATE_USER_INFO, { userId, language: unsent.language, profile })
  } catch (error) {
    // What the server refuses is not asked for again.
    if (error instanceof ServerError) settle(user)
    throw error
  }
  settle(user)
}

function settle(user: UserInfo) {
  // A change that came in since is on its way itself.
  if (getUserInfo(store.getState()) !== user) return
  store.dispatch(updateUserInfo({ ...user, unsent: undefined }))
}
