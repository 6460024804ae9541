import { meteorCore } from '@/core/server/meteorCore'
import type { Login } from '@/core/server/savedLogins'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'

// The links that the server mails, and what their tokens are good for.

const log = (operation: string, error: unknown) =>
  LoggerService({ funcName: `useAuthByDDP.${operation}`, text: error })

/** Nobody learns from the outcome which addresses have an account. */
export async function sendResetPasswordToEmail(email: string) {
  try {
    await meteorCore.forgotPassword(email.trim())
  } catch (error) {
    log('sendResetPasswordToEmail', error)
  }
}

/** Answers with a login of the account, which the connection does not take for its own. */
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
  /** The address is of the account that is logged in on the connection, maybe beside a guest. */
  isLoggedIn: boolean
}

const FAILED: Verification = { verifyStatus: 'FAILED', isLoggedIn: false }

export async function verifyEmail(linkToken: string): Promise<Verification> {
  try {
    const account = (await meteorCore.call('verifyEmail', linkToken)) as Partial<Login> | null
    if (!account?.id) return FAILED
    return { verifyStatus: 'SUCCESS', isLoggedIn: account.id === (await meteorCore.getUser()) }
  } catch (error) {
    log('verifyEmail', error)
    return FAILED
  }
}

export async function resendVerificationEmail(email: string) {
  try {
    await meteorCore.call('resendVerificationEmail', email)
  } catch (error) {
    log('resendVerificationEmail', error)
  }
}
