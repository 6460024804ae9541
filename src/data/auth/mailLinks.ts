import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import type { Login } from '@/core/server/savedLogins'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'

// Requests emails that contain a link, and uses the tokens of these links.

/** The code of an error that says nothing about the link. */
const INTERNAL_ERROR = 500

const logFailure = (operation: string, error: unknown) =>
  LoggerService({ funcName: `useAuthByDDP.${operation}`, text: error })

/**
 * Requests an email for resetting the password. Hides failures, so that nobody can find out which addresses have an
 * account.
 */
export async function sendResetPasswordToEmail(email: string) {
  try {
    await meteorCore.forgotPassword(email.trim())
  } catch (error) {
    logFailure('sendResetPasswordToEmail', error)
  }
}

interface PasswordReset {
  /** A login of the account. The live connection does not use it yet. */
  authResponse?: Login
  /** Whether the link has expired, was used before, or was replaced by a later one. Trying again does not help. */
  isLinkOutdated?: boolean
}

/** Sets a new password. */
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
   * Whether the address belongs to the account that is logged in on the live connection. The app may still show a
   * guest.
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
