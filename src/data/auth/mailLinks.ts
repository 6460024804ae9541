import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import type { Login } from '@/core/server/savedLogins'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'

// Functions for the links in emails, which reset a password or verify an email address.

/** The code of an unexpected error on the server. It does not mean that the link is invalid. */
const INTERNAL_ERROR = 500

const logFailure = (operation: string, error: unknown) =>
  LoggerService({ funcName: `useAuthByDDP.${operation}`, text: error })

/**
 * Requests an email with a link for resetting the password. Hides errors, because an error would reveal whether the
 * address has an account.
 */
export async function sendResetPasswordToEmail(email: string) {
  try {
    await meteorCore.forgotPassword(email.trim())
  } catch (error) {
    logFailure('sendResetPasswordToEmail', error)
  }
}

interface PasswordReset {
  /** The login for the account after the password was reset. The live connection does not use it yet. */
  authResponse?: Login
  /** Whether the link has expired, was already used, or was replaced by a newer link. */
  isLinkOutdated?: boolean
}

/** Sets a new password, using the token from the link in the email. */
export const resetPassword = (linkToken: string, newPassword: string) =>
  runWithLoadingOverlay(async (): Promise<PasswordReset> => {
    try {
      const digest = meteorCore.hashPassword(newPassword)
      const authResponse = (await meteorCore.call('resetPassword', linkToken, digest)) as Login
      return { authResponse }
    } catch (error) {
      if (error instanceof ServerError && error.code !== INTERNAL_ERROR) {
        logFailure('resetPassword', error)
        return { isLinkOutdated: true }
      }
      reportFailure('useAuthByDDP.resetPassword', error)
      return {}
    }
  })

interface Verification {
  verifyStatus: 'SUCCESS' | 'FAILED'
  /**
   * Whether the live connection is logged in to the verified account. The app's signed-in user may still be a guest.
   */
  isLoggedIn: boolean
}

const FAILED: Verification = { verifyStatus: 'FAILED', isLoggedIn: false }

export async function verifyEmail(linkToken: string): Promise<Verification> {
  try {
    const account = (await meteorCore.call('verifyEmail', linkToken)) as Partial<Login> | null
    if (!account?.id) return FAILED
    return { verifyStatus: 'SUCCESS', isLoggedIn: account.id === (await meteorCore.getUser()) }
  } catch (error) {
    logFailure('verifyEmail', error)
    return FAILED
  }
}

export async function resendVerificationEmail(email: string) {
  try {
    await meteorCore.call('resendVerificationEmail', email)
  } catch (error) {
    logFailure('resendVerificationEmail', error)
  }
}
