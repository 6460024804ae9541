import { meteorCore } from '@/core/server/meteorCore'
import type { Login } from '@/core/server/savedLogins'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/session/reportFailure'
import { underLoadingOverlay } from '@/data/session/underLoadingOverlay'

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

export async function verifyEmail(
  linkToken: string,
): Promise<{ verifyStatus: 'SUCCESS' | 'FAILED' }> {
  try {
    const account = (await meteorCore.call('verifyEmail', linkToken)) as Partial<Login> | null
    return { verifyStatus: account?.id ? 'SUCCESS' : 'FAILED' }
  } catch (error) {
    log('verifyEmail', error)
    return { verifyStatus: 'FAILED' }
  }
}

export async function resendVerificationEmail(email: string) {
  try {
    await meteorCore.call('resendVerificationEmail', email)
  } catch (error) {
    log('resendVerificationEmail', error)
  }
}
