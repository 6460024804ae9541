import { useEffect, useEffectEvent, useRef } from 'react'
import { DIALOG_DEFAULTS } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants/guest'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { reset } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { useSignOut } from '@/core/session/useSignOut'
import { getAccessToken, getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { startAnewWhenOver } from './useOtherTabs'

const askToSignIn = () =>
  ModalProviderService.show({
    // One that was open may have left its input.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    title: TranslateService.translate('modal.sessionEnded'),
    content: TranslateService.translate('modal.sessionEndedContent'),
    labelButtonYes: TranslateService.translate('button.gotIt'),
  })

/**
 * Ends a session that the server no longer knows: a new password ends all others of the account. What
 * the account has recorded on the device stays for its next sign-in.
 */
export function useEndedSession() {
  const { onSignOut } = useSignOut()
  const { handleErrorInvalidUser } = useCommonFunction()
  const endedToken = useRef('')

  async function endSession() {
    if (await startAnewWhenOver()) return
    const isWithinApp = isMainStackShown()
    await onSignOut()
    if (!isWithinApp) reset(AUTHENTICATE_ROUTE.SIGN_IN)
    askToSignIn()
  }

  const followToken = useEffectEvent((token: string) => {
    const isOfSession = token === getAccessToken(store.getState()) && token !== trialUserId
    // Many requests may be refused at once.
    if (isOfSession && token !== endedToken.current) {
      endedToken.current = token
      endSession()
    }
    return isOfSession
  })

  /** The live connection cannot tell a login that has ended from an account that is gone. */
  const askWhy = useEffectEvent(() => {
    const userId = getUserInfo(store.getState())?._id
    if (!userId || userId === trialUserId) return
    client.request(GET_FULL_USER_PROFILE, { userId }).catch(handleErrorInvalidUser)
  })

  useEffect(() => {
    client.onUnknownToken = followToken
    meteorCore.listenRefusal(askWhy)
  }, [])
}
