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
import { LoggerService } from '@/core/utils/logger'
import { waitForInteractions } from '@/core/utils/runAfterInteractions'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import {
  ACCEPT_ACCOUNT_PROFILE_INVITATION,
  DECLINE_ACCOUNT_PROFILE_INVITATION,
  JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN,
} from './documents'
import { addProfileToTopOfList } from './profileList'
import { toAccountProfile } from './toAccountProfile'

/** The time in milliseconds until the home screen is ready to open the profile chooser. */
const CHOOSER_DELAY = 800

export interface Invitation {
  accountProfileId: string
  /** The id of the chat thread that contains the invitation. */
  originChatId: string
}

// Both functions return whether the request succeeded. They show no loading overlay, because the invitation's card in
// the chat shows the progress.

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

/** The parameters of an invitation link, and the id of the user who opened it. */
export interface InvitationLink {
  token?: string
  emailAddr?: string
  memberId: string
}

/**
 * Joins the profile that an invitation link refers to, selects it and opens the home screen. Returns whether the user
 * has joined.
 */
export async function joinAccountProfilePartnerWithToken(
  { token = '', emailAddr = '', memberId }: InvitationLink,
  closeChat: () => void,
) {
  return runWithLoadingOverlay(async () => {
    try {
      const { joinAccountProfilePartnerWithToken: joinedProfile } = await client.request(
        JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN,
        { token, emailAddr, memberId },
      )
      const user = getUserInfo(store.getState())
      // Another user may have signed in during the request.
      if (!joinedProfile || user?._id !== memberId) return Boolean(joinedProfile)
      const profile = toAccountProfile(joinedProfile, user._id)
      ModalProviderService.close()
      closeChat()
      addProfileToTopOfList(profile, user._id)
      store.dispatch(setSelectedAccountProfileId(profile._id))
      // A returning member may still have outdated data of this profile in the cache.
      store.dispatch(onChangeTransaction(true))
      // After the first profile is added, it takes a moment until the stack with the home screen is mounted.
      await waitForInteractions()
      reset(BOTTOM_TAB.HOME)
      setTimeout(() => store.dispatch(setWillShowProfileListModal(true)), CHOOSER_DELAY)
      return true
    } catch (error) {
      LoggerService({ funcName: 'joinAccountProfilePartnerWithToken', text: error })
      return false
    }
  })
}
