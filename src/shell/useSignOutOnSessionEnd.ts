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
import { isWipedOnThisDevice } from '@/data/user/wipeAccount'
import { showNotice } from './showNotice'
import { reloadIfSessionEnded } from './useBrowserTabSync'

const getUserId = () => getUserInfo(store.getState())?._id ?? ''

/**
 * Whether the server no longer knows the account. If the request is rejected, `client.onSessionEnd` runs too.
 */
const isAccountGone = (userId: string) =>
  client.request(GET_FULL_USER_PROFILE, { userId }).then(
    () => false,
    // The answer may arrive after the user was signed out.
    (error: Error) => String(error.cause ?? error).includes('Invalid user'),
  )

/**
 * Signs the user out when the server rejects the session: after the password was changed elsewhere, or after
 * the account was deleted. The user's records stay on the device unless the account was deleted.
 */
export function useSignOutOnSessionEnd() {
  const realm = useRealm()
  const { onSignOut } = useSignOut()
  const endedToken = useRef('')

  /**
   * Deletes the account's records from the device, but only if the server has confirmed that the account was
   * deleted: there may be no other copy. Returns whether it was confirmed.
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
    // Ask the server before signing out, while requests still include the account's token.
    const userId = getUserId()
    // The user who has just wiped the account needs no notice.
    const isWipedByUser = isWipedOnThisDevice(token)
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
    // The server may reject several requests at once.
    if (isCurrentSession && token !== endedToken.current) {
      endedToken.current = token
      endSession(end, token)
    }
    return isCurrentSession
  })

  /**
   * The live connection is rejected without a reason. This sends a request, whose error contains the reason and
   * ends the session.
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
