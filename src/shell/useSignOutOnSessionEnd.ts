import { useEffect, useEffectEvent, useRef } from 'react'
import { trialUserId } from '@/core/constants'
import { useRealm } from '@/core/database/RealmProvider'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { reset } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client, type SessionEndMessage } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { useSignOut } from '@/core/session/useSignOut'
import { getAccessToken, getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { deleteUserRecords } from '@/data/user/deleteUserRecords'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { isSessionOfWipedAccount } from '@/data/user/wipeAccount'
import { showNotice } from './showNotice'
import { reloadIfSessionEnded } from './useBrowserTabSync'

const getUserId = () => getUserInfo(store.getState())?._id ?? ''

/**
 * Asks the server whether the account was deleted. If the server rejects the session, `client.onSessionEnd`
 * also runs.
 */
const isAccountGone = (userId: string) =>
  client.request(GET_FULL_USER_PROFILE, { userId }).then(
    () => false,
    // If the answer arrives after the sign-out, the server's error is the cause of a `SessionEndedError`.
    (error: Error) => String(error.cause ?? error).includes('Invalid user'),
  )

/**
 * Signs the user out when the server rejects the session, for example because the password was changed on
 * another device. The user's records stay on the device unless the account was deleted.
 */
export function useSignOutOnSessionEnd() {
  const realm = useRealm()
  const { onSignOut } = useSignOut()
  const endedToken = useRef('')

  /**
   * Deletes the account's records from the device if the server has confirmed that the account was deleted.
   * Without this confirmation, the device may have the only copy. Returns whether the account was deleted.
   */
  async function handleErrorInvalidUser(userId: string, isConfirmed: boolean | Promise<boolean>) {
    if (!(await isConfirmed)) return false
    if (userId) {
      await deleteUserRecords(realm, userId).catch((error) =>
        LoggerService({ funcName: 'useSignOutOnSessionEnd.handleErrorInvalidUser', text: error }),
      )
    }
    return true
  }

  async function endSession(end: SessionEndMessage, token: string) {
    if (await reloadIfSessionEnded()) return
    const wasInMainStack = isMainStackShown()
    // Asks the server before signing out, because the request needs the account's token.
    const userId = getUserId()
    // Users who have just deleted their account on this device do not need a notice.
    const isWipedByUser = isSessionOfWipedAccount(token)
    const isDeleted = end === 'Invalid user' && (isWipedByUser || isAccountGone(userId))
    await onSignOut()
    if (!wasInMainStack) reset(AUTHENTICATE_ROUTE.SIGN_IN)
    if (!isDeleted) return showNotice('modal.sessionEnded', 'modal.sessionEndedContent')
    const isDeletionConfirmed = await handleErrorInvalidUser(userId, isDeleted)
    if (isWipedByUser) return
    if (isDeletionConfirmed) showNotice('modal.accountWiped', 'modal.accountWipedContent')
    else showNotice('modal.sessionLost', 'modal.sessionLostContent')
  }

  const handleSessionEnd = useEffectEvent((end: SessionEndMessage, token: string) => {
    const isCurrentSession = token === getAccessToken(store.getState()) && token !== trialUserId
    // Handles only the first rejection, because the server may reject several requests at once.
    if (isCurrentSession && token !== endedToken.current) {
      endedToken.current = token
      endSession(end, token)
    }
    return isCurrentSession
  })

  /**
   * The live connection does not say why it was rejected. This function sends a normal request, whose error
   * contains the reason and ends the session.
   */
  const requestReason = useEffectEvent(() => {
    const token = getAccessToken(store.getState())
    if (token && token !== trialUserId) isAccountGone(getUserId())
  })

  useEffect(() => {
    client.onSessionEnd = handleSessionEnd
    meteorCore.onLoginRejected(requestReason)
  }, [])
}
