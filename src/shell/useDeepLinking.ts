import { useEffect, useEffectEvent, useRef } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import type { RouteName } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, isVisitContinued, subscribeToLinks } from '@/core/platform/links'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { UserInfo } from '@/core/types/user'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { confirmInvitation } from './confirmInvitation'
import {
  LINK_PATHS,
  type LinkPath,
  readWaitingLinks,
  type SavedLinks,
  saveWaitingLinks,
  type WaitingLink,
  type WaitingLinks,
} from './waitingLinks'

/** Whether the current stack has a route. Until the account is set up, the stack has only a few. */
const hasRoute = (name: RouteName) =>
  navigationRef.getRootState()?.routeNames.includes(name) ?? false

const isPasswordFormShown = () =>
  [AUTHENTICATE_ROUTE.UPDATE_PASSWORD, MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS].some(
    (name) => name === navigationRef.getCurrentRoute()?.name,
  )

/** Returns the signed-in account, or null for a guest. */
function getAccount() {
  const user = getUserInfo(store.getState())
  return user?._id === trialUserId ? null : user
}

const getAccountId = () => getAccount()?._id

/** Whether the link was sent to this user. A link without an address is valid for everybody. */
const isMeantFor = ({ emails }: UserInfo, email: string) =>
  !email || emails?.some(({ address }) => address.toLowerCase() === email.toLowerCase()) === true

// These functions return false if the current stack does not have the screen for the link.

/** Opens the form for a new password. Signed-in users can go back from it, others cannot. */
function openPasswordForm(meteorToken: string) {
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
 * Opens links from e-mails. If the current stack cannot open a link, for example because the user has not
 * finished signing up, the link waits for a stack that can.
 */
export function useDeepLinking() {
  const { joinAccountProfilePartnerWithToken } = useAccountProfileAPI()
  const pending = useRef<WaitingLinks>({})
  /** The link that opened the form for a new password. The form needs it again after a reload. */
  const formLink = useRef<AppLink>(undefined)

  /**
   * Asks the user to join a profile. If the invitation was sent to somebody else, it is kept until this user
   * joins or the invited user signs in.
   */
  function askAboutInvitation(link: WaitingLink) {
    const account = getAccount()
    // Users without a profile have this route too, and can join a profile without creating one.
    if (!account || !hasRoute(MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE)) return false
    const { token, email, askedIds = [] } = link
    const { _id: memberId } = account
    if (askedIds.includes(memberId)) return false
    const isInvited = isMeantFor(account, email)
    if (!isInvited) {
      link.askedIds = [...askedIds, memberId]
      save()
    }
    confirmInvitation({
      email,
      isInvited,
      join: async () => {
        // Another user may have signed in since the question was asked.
        if (getAccountId() !== memberId) return true
        const invitation = { token, emailAddr: email, memberId }
        const hasJoined = await joinAccountProfilePartnerWithToken(invitation)
        if (hasJoined && pending.current['/invite-group'] === link) {
          delete pending.current['/invite-group']
          save()
        }
        return hasJoined
      },
    })
    return isInvited
  }

  const linkHandlers: Record<LinkPath, (link: AppLink) => boolean> = {
    '/reset-password': ({ token }) => openPasswordForm(token),
    '/verify-email': ({ token }) => openVerification(token),
    '/invite-group': askAboutInvitation,
  }

  const save = () => saveWaitingLinks({ ...pending.current, open: formLink.current })

  const openWaitingLinks = useEffectEvent(() => {
    const hasLeftForm = formLink.current !== undefined && !isPasswordFormShown()
    if (hasLeftForm) formLink.current = undefined
    const opened = LINK_PATHS.filter((kind) => {
      const link = pending.current[kind]
      return link && linkHandlers[kind](link)
    })
    if (opened.includes('/reset-password')) formLink.current = pending.current['/reset-password']
    for (const kind of opened) delete pending.current[kind]
    if (hasLeftForm || opened.length > 0) save()
  })

  const handleLink = useEffectEvent(async (link: AppLink) => {
    const kind = LINK_PATHS.find((part) => link.path.includes(part))
    if (!kind) return
    pending.current[kind] = link
    openWaitingLinks()
    // Save the link before showing the message, because the user may then close the app.
    await save()
    if (kind === '/invite-group' && !getAccountId()) {
      const text1 = TranslateService.translate('toast.signInToJoin')
      showToast({ type: 'warning', text1, visibilityTime: 5000 })
    }
  })

  const restoreLinks = useEffectEvent(({ open: interruptedLink, ...links }: SavedLinks) => {
    if (interruptedLink && isVisitContinued()) links['/reset-password'] ??= interruptedLink
    pending.current = { ...links, ...pending.current }
    openWaitingLinks()
    // The link that opened the app may have overwritten the saved ones.
    if (Object.keys(links).length > 0) save()
  })

  useEffect(() => {
    readWaitingLinks().then(restoreLinks)
    const unsubscribers = [
      subscribeToLinks(handleLink),
      navigationRef.addListener('ready', openWaitingLinks),
      // Wait until a new stack has opened its own screens, so that the link's screen is on top.
      navigationRef.addListener('state', () => runAfterInteractions(openWaitingLinks)),
    ]
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe()
    }
  }, [])
}
