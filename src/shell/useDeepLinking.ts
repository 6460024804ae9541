import { useEffect, useEffectEvent, useRef } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import type { RouteName } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, isVisitContinued, listenLinks } from '@/core/platform/links'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { UserInfo } from '@/core/types/user'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { askToJoin } from './askToJoin'
import {
  keepWaitingLinks,
  LINK_KINDS,
  type LinkKind,
  readWaitingLinks,
  type SavedLinks,
  type WaitingLink,
  type WaitingLinks,
} from './waitingLinks'

/** Each step on the way in has a stack of its own, with a few routes. */
const hasRoute = (name: RouteName) =>
  navigationRef.getRootState()?.routeNames.includes(name) ?? false

const isNewPasswordShown = () =>
  [AUTHENTICATE_ROUTE.UPDATE_PASSWORD, MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS].some(
    (name) => name === navigationRef.getCurrentRoute()?.name,
  )

/** The account that is signed in; a guest has none. */
function getAccount() {
  const user = getUserInfo(store.getState())
  return user?._id === trialUserId ? null : user
}

const getAccountId = () => getAccount()?._id

/** A link that names nobody is for whoever follows it. */
const isFor = ({ emails }: UserInfo, email: string) =>
  !email || emails?.some(({ address }) => address.toLowerCase() === email.toLowerCase()) === true

// Each answers whether the shown stack has what the link needs.

/** Above the signed-in app it is a screen to come back from; signed out, there is nothing to come back to. */
function openNewPassword(meteorToken: string) {
  if (hasRoute(MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS)) {
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS, { meteorToken })
  } else {
    if (!hasRoute(AUTHENTICATE_ROUTE.UPDATE_PASSWORD)) return false
    navigateReplace(AUTHENTICATE_ROUTE.UPDATE_PASSWORD, { meteorToken })
  }
  return true
}

function openVerification(meteorToken: string) {
  if (!hasRoute(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS)) return false
  navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS, { meteorToken })
  return true
}

/**
 * Follows the links of our mails. One that comes too early, while a person is still on the way in, waits
 * for a stack that can follow it.
 */
export function useDeepLinking() {
  const { joinAccountProfilePartnerWithToken } = useAccountProfileAPI()
  const waiting = useRef<WaitingLinks>({})
  /** The screen for a new password needs its link again when the page is loaded anew. */
  const open = useRef<AppLink>(undefined)

  /** An invitation stays for the person it was sent to, unless somebody else joins with it. */
  function join(link: WaitingLink) {
    const account = getAccount()
    // Who has no profile yet needs none of their own to join one.
    if (!account || !hasRoute(MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE)) return false
    const { token, email, askedIds = [] } = link
    const { _id: memberId } = account
    if (askedIds.includes(memberId)) return false
    const isInvited = isFor(account, email)
    if (!isInvited) {
      link.askedIds = [...askedIds, memberId]
      save()
    }
    askToJoin({
      email,
      isInvited,
      join: async () => {
        // Somebody else may have come in since the question.
        if (getAccountId() !== memberId) return true
        const invitation = { token, emailAddr: email, memberId }
        const hasJoined = await joinAccountProfilePartnerWithToken(invitation)
        if (hasJoined && waiting.current['/invite-group'] === link) {
          delete waiting.current['/invite-group']
          save()
        }
        return hasJoined
      },
    })
    return isInvited
  }

  const ways: Record<LinkKind, (link: AppLink) => boolean> = {
    '/reset-password': ({ token }) => openNewPassword(token),
    '/verify-email': ({ token }) => openVerification(token),
    '/invite-group': join,
  }

  const save = () => keepWaitingLinks({ ...waiting.current, open: open.current })

  const followWaiting = useEffectEvent(() => {
    const isLeft = open.current !== undefined && !isNewPasswordShown()
    if (isLeft) open.current = undefined
    const followed = LINK_KINDS.filter((kind) => {
      const link = waiting.current[kind]
      return link && ways[kind](link)
    })
    if (followed.includes('/reset-password')) open.current = waiting.current['/reset-password']
    for (const kind of followed) delete waiting.current[kind]
    if (isLeft || followed.length > 0) save()
  })

  const receive = useEffectEvent(async (link: AppLink) => {
    const kind = LINK_KINDS.find((part) => link.path.includes(part))
    if (!kind) return
    waiting.current[kind] = link
    followWaiting()
    // Whoever reads that it waits may close the app at once.
    await save()
    if (kind === '/invite-group' && !getAccountId()) {
      const text1 = TranslateService.translate('toast.signInToJoin')
      showToast({ type: 'warning', text1, visibilityTime: 5000 })
    }
  })

  const restore = useEffectEvent(({ open: interrupted, ...links }: SavedLinks) => {
    if (interrupted && isVisitContinued()) links['/reset-password'] ??= interrupted
    waiting.current = { ...links, ...waiting.current }
    followWaiting()
    // The link that has opened the app may have been written over them.
    if (Object.keys(links).length > 0) save()
  })

  useEffect(() => {
    readWaitingLinks().then(restore)
    const stops = [
      listenLinks(receive),
      navigationRef.addListener('ready', followWaiting),
      // What brought the new stack may open a screen in it: the link's comes above that.
      navigationRef.addListener('state', () => afterInteractions(followWaiting)),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [])
}
