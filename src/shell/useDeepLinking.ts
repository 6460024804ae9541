import { useEffect, useEffectEvent, useRef } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import type { RouteName } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, isResumedSession, subscribeToLinks } from '@/core/platform/links'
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

/** Returns whether a screen can be opened now. Until the account is set up, most screens are not available. */
const hasRoute = (name: RouteName) =>
  navigationRef.getRootState()?.routeNames.includes(name) ?? false

const isPasswordFormShown = () =>
  [AUTHENTICATE_ROUTE.UPDATE_PASSWORD, MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS].some(
    (name) => name === navigationRef.getCurrentRoute()?.name,
  )

/** Returns the account of the signed-in user, or null for guests. */
function getAccount() {
  const user = getUserInfo(store.getState())
  return user?._id === trialUserId ? null : user
}

const getAccountId = () => getAccount()?._id

/** Returns whether a link was sent to this user. Links without an e-mail address are valid for everybody. */
const isMeantFor = ({ emails }: UserInfo, email: string) =>
  !email || emails?.some(({ address }) => address.toLowerCase() === email.toLowerCase()) === true

// The following functions return false if the screen for the link is not available yet.

/** Opens the form for a new password. Signed-in users can leave the form with the back button. */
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
 * Opens the app's links in e-mails, for example to reset a password. If a link cannot be opened yet, for
 * example because the user has not finished signing up, it is kept until then.
 */
export function useDeepLinking() {
  const { joinAccountProfilePartnerWithToken } = useAccountProfileAPI()
  const pending = useRef<WaitingLinks>({})
  /** The link behind the open password form. After a reload, the form needs the link again. */
  const formLink = useRef<AppLink>(undefined)

  /**
   * Asks the user to join a profile. An invitation for somebody else is kept, because the invited user may
   * sign in later.
   */
  function askAboutInvitation(link: WaitingLink) {
    const account = getAccount()
    // This screen is available as soon as the user can join a profile, even before creating the first one.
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
        // Stops if another user has signed in while the dialog was open.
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
    // Saves the link first, because the user may close the app after reading the message.
    await save()
    if (kind === '/invite-group' && !getAccountId()) {
      const text1 = TranslateService.translate('toast.signInToJoin')
      showToast({ type: 'warning', text1, visibilityTime: 5000 })
    }
  })

  const restoreLinks = useEffectEvent(({ open: interruptedLink, ...links }: SavedLinks) => {
    if (interruptedLink && isResumedSession()) links['/reset-password'] ??= interruptedLink
    pending.current = { ...links, ...pending.current }
    openWaitingLinks()
    // Saves the restored links again, because a link that has just opened the app may have overwritten them.
    if (Object.keys(links).length > 0) save()
  })

  useEffect(() => {
    readWaitingLinks().then(restoreLinks)
    const unsubscribers = [
      subscribeToLinks(handleLink),
      navigationRef.addListener('ready', openWaitingLinks),
      // Waits until the new screens have finished opening, so that the link's screen appears on top of them.
      navigationRef.addListener('state', () => runAfterInteractions(openWaitingLinks)),
    ]
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe()
    }
  }, [])
}
