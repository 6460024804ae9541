import { trialUserId } from '@/core/constants/guest'
import { meteorCore } from '@/core/server/meteorCore'
import { getUserInfo } from '@/core/store/selectors/user'
import { setAccessToken, setGuestsAccountId } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { beforeOverlayEnds } from '@/data/shared/beforeOverlayEnds'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { getUserProfile } from '@/data/user/getUserProfile'
import { setTokenHeader } from './enterAccount'

const FUNC_NAME = 'useAuthByDDP.signUpWithEmailPassword'

interface NewAccount {
  name: string
  email: string
  password: string
}

/** Makes an account. A guest who is signed in stays the guest until the address is verified. */
export const signUpWithEmailPassword = ({ name, email, password }: NewAccount) =>
  underLoadingOverlay(async () => {
    try {
      const { id, token } = await meteorCore.signUpWithEmail({ email, password, profile: { name } })
      store.dispatch(setGuestsAccountId(id))
      // Who got tired of waiting may have gone on as one.
      const isGuest = getUserInfo(store.getState())?._id === trialUserId
      if (!isGuest) {
        setTokenHeader(token)
        store.dispatch(setAccessToken(token))
        // The account is there, even if its record keeps everybody waiting.
        await beforeOverlayEnds(getUserProfile()).catch(() => undefined)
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
