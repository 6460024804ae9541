import { ModalProviderService } from '@/components/overlays/references'
import { reset } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  setSelectedAccountProfileId,
  setWillShowProfileListModal,
} from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { interactionsDone } from '@/core/utils/afterInteractions'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import {
  ACCEPT_ACCOUNT_PROFILE_INVITATION,
  DECLINE_ACCOUNT_PROFILE_INVITATION,
  JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN,
} from './documents'
import { showFirst } from './profileList'
import { toAccountProfile } from './toAccountProfile'

/** The home screen needs this long until it can open the profile chooser. */
const CHOOSER_DELAY = 800

export interface Invitation {
  accountProfileId: string
  /** The thread of the invitation in the user's notices. */
  originChatId: string
}

// The card of an invitation covers the wait, so no overlay does. Both answer whether the server knows.

export async function acceptAccountProfileInvitation(invitation: Invitation) {
  try {
    await client.request(ACCEPT_ACCOUNT_PROFILE_INVITATION, {
      ...invitation,
      isFromGlobalChat: true,
    })
    return true
  } catch (error) {
    reportFailure('acceptAccountProfileInvitation', error)
    return false
  }
}

export async function declineAccountProfileInvitation(invitation: Invitation) {
  try {
    await client.request(DECLINE_ACCOUNT_PROFILE_INVITATION, {
      ...invitation,
      isFromGlobalChat: true,
    })
    return true
  } catch (error) {
    LoggerService({ funcName: 'declineAccountProfileInvitation', text: error })
    return false
  }
}

/** What the link of an invitation says, and who follows it. */
export interface InvitationLink {
  token?: string
  emailAddr?: string
  memberId: string
}

/** Joins the profile that a link invites to, and leads home with it selected. Answers whether that worked. */
export async function joinAccountProfilePartnerWithToken(
  { token = '', emailAddr = '', memberId }: InvitationLink,
  closeChat: () => void,
) {
  return underLoadingOverlay(async () => {
    try {
      const { joinAccountProfilePartnerWithToken: answer } = await client.request(
        JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN,
        { token, emailAddr, memberId },
      )
      const user = getUserInfo(store.getState())
      // Somebody else may have signed in since.
      if (!answer || user?._id !== memberId) return Boolean(answer)
      const profile = toAccountProfile(answer, user._id)
      ModalProviderService.close()
      closeChat()
      showFirst(profile, user._id)
      store.dispatch(setSelectedAccountProfileId(profile._id))
      // Home may show it as it was when this person left it.
      store.dispatch(onChangeTransaction(true))
      // A first profile brings the stack that has the home screen, and that takes a moment to be drawn.
      await interactionsDone()
      reset(BOTTOM_TAB.HOME)
      setTimeout(() => store.dispatch(setWillShowProfileListModal(true)), CHOOSER_DELAY)
      return true
    } catch (error) {
      LoggerService({ funcName: 'joinAccountProfilePartnerWithToken', text: error })
      return false
    }
  })
}
