import { meteorCore } from '@/core/server/meteorCore'
import type { Login } from '@/core/server/savedLogins'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'

// Requests emails that contain a link, and uses the tokens of these links.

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

/** Sets a new password. Returns a login of the account. The live connection does not use it yet. */
export const resetPassword = (linkToken: string, newPassword: string) =>
  underLoadingOverlay(async (): Promise<{ authResponse?: Login }> => {
    try {
      const digest = meteorCore.hashPassword(newPassword)
      const authResponse = (await meteorCore.call('resetPassword', linkToken, digest)) as Login
      return { authResponse }
    } catch (error) {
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
