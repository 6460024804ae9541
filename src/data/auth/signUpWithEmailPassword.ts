import { trialUserId } from '@/core/constants/guest'
import { meteorCore } from '@/core/server/meteorCore'
import { getUserInfo } from '@/core/store/selectors/user'
import { setGuestsAccountId } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { rejectWhenOverlayCloses } from '@/data/shared/rejectWhenOverlayCloses'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { getUserProfile } from '@/data/user/getUserProfile'
import { startSession } from './signInToAccount'

const FUNC_NAME = 'useAuthByDDP.signUpWithEmailPassword'

interface NewAccount {
  name: string
  email: string
  password: string
}

/** Creates an account. A guest stays signed in as a guest until the email address is verified. */
export const signUpWithEmailPassword = ({ name, email, password }: NewAccount) =>
  runWithLoadingOverlay(async () => {
    try {
      const { id, token } = await meteorCore.signUpWithEmail({ email, password, profile: { name } })
      store.dispatch(setGuestsAccountId(id))
      // The user may have continued as a guest during the request.
      const isGuest = getUserInfo(store.getState())?._id === trialUserId
      if (!isGuest) {
        startSession(token)
        // The sign-up has succeeded. If loading the account fails or takes too long, continue anyway.
        await rejectWhenOverlayCloses(getUserProfile()).catch(() => undefined)
      }
      return { success: true, isEmailExits: false }
    } catch (error) {
      if (error instanceof Error && error.message.includes('Email already exists')) {
        LoggerService({ funcName: FUNC_NAME, text: error })
        return { success: false, isEmailExits: true }
      }
      reportFailure(FUNC_NAME, error)
      return { success: false, isEmailExits: false }
    }
  })
