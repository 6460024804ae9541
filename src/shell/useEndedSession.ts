import { useEffect, useEffectEvent, useRef } from 'react'
import { trialUserId } from '@/core/constants'
import { useRealm } from '@/core/database/RealmProvider'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { reset } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client, type SessionEnd } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { useSignOut } from '@/core/session/useSignOut'
import { getAccessToken, getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { forgetPerson } from '@/data/user/forgetPerson'
import { isWipedHere } from '@/data/user/wipeAccount'
import { showNotice } from './showNotice'
import { startAnewWhenOver } from './useOtherTabs'

const presentUserId = () => getUserInfo(store.getState())?._id ?? ''

/** Asks for the account's own record. Any refusal also goes its usual way. */
const isAccountGone = (userId: string) =>
  client.request(GET_FULL_USER_PROFILE, { userId }).then(
    () => false,
    (error: Error) => error.message.includes('Invalid user'),
  )

/**
 * The one place where a session ends that the server no longer knows. A new password ends all others of the
 * account, and what that has recorded on the device stays for its next sign-in.
 */
export function useEndedSession() {
  const realm = useRealm()
  const { onSignOut } = useSignOut()
  const endedToken = useRef('')

  /**
   * The account is gone. What it has recorded on the device may exist nowhere else: that goes only when the
   * server says so of the account itself. Answers whether it has.
   */
  async function handleErrorInvalidUser(userId: string, isConfirmed: boolean | Promise<boolean>) {
    if (!(await isConfirmed)) return false
    if (userId) {
      await forgetPerson(realm, userId).catch((error) =>
        LoggerService({ funcName: 'useEndedSession.handleErrorInvalidUser', text: error }),
      )
    }
    return true
  }

  async function endSession(end: SessionEnd, token: string) {
    if (await startAnewWhenOver()) return
    const isWithinApp = isMainStackShown()
    // In the name of the account, before that is signed out.
    const userId = presentUserId()
    // Who has wiped it here needs not be told.
    const isOwnWish = isWipedHere(token)
    const isWiped = end === 'Invalid user' && (isOwnWish || isAccountGone(userId))
    await onSignOut()
    if (!isWithinApp) reset(AUTHENTICATE_ROUTE.SIGN_IN)
    if (!isWiped) return showNotice('modal.sessionEnded', 'modal.sessionEndedContent')
    const isForgotten = await handleErrorInvalidUser(userId, isWiped)
    if (isOwnWish) return
    if (isForgotten) showNotice('modal.accountWiped', 'modal.accountWipedContent')
    else showNotice('modal.sessionLost', 'modal.sessionLostContent')
  }

  const followRefusal = useEffectEvent((end: SessionEnd, token: string) => {
    const isOfSession = token === getAccessToken(store.getState()) && token !== trialUserId
    // Many requests may be refused at once.
    if (isOfSession && token !== endedToken.current) {
      endedToken.current = token
      endSession(end, token)
    }
    return isOfSession
  })

  /** The live connection cannot tell a login that has ended from an account that is gone. */
  const askWhy = useEffectEvent(() => {
    const token = getAccessToken(store.getState())
    if (token && token !== trialUserId) isAccountGone(presentUserId())
  })

  useEffect(() => {
    client.onSessionEnd = followRefusal
    meteorCore.listenRefusal(askWhy)
  }, [])
}
