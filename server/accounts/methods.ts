import { runInTransaction } from '../base/database.ts'
import { parseFields, parseText } from '../base/parseUnknown.ts'
import { refuse } from '../base/refusal.ts'
import {
  getSessionAccount,
  type Method,
  requireSessionAccount,
  type Session,
} from '../ddp/session.ts'
import { findLink, redeemLink, sendLinkByMail } from '../mails/mailLinks.ts'
import { type Account, accounts, findAccountByAddress, toAddressKey } from './account.ts'
import { createAccount, markAddressAsVerified } from './createAccount.ts'
import { findOrCreateProviderAccount } from './findOrCreateProviderAccount.ts'
import {
  createLoginToken,
  findAccountByToken,
  revokeLoginToken,
  revokeOtherLoginTokens,
} from './loginTokens.ts'
import { hashPassword, isCorrectPassword, parsePasswordDigest } from './password.ts'
import { checkPasswordWithDelay } from './passwordAttempts.ts'
import { wipeAccount } from './wipeAccount.ts'

/** Login tokens never expire, but clients require an expiration date. */
const NEVER = new Date('9999-12-31')

function logIn(session: Session, account: Account, token = createLoginToken(account._id)) {
  session.token = token
  return { id: account._id, token, tokenExpires: NEVER }
}

function resume(session: Session, token: unknown) {
  const account = findAccountByToken(parseText(token))
  if (!account || account.isWiped) refuse('Login failed')
  return logIn(session, account, parseText(token))
}

async function loginWithPassword(session: Session, request: Record<string, unknown>) {
  const digest = parsePasswordDigest(request.password)
  const address = parseText(parseFields(request.user).email)
  const account = findAccountByAddress(address)
  const isCorrect = await checkPasswordWithDelay(toAddressKey(address), () =>
    isCorrectPassword(digest, account?.passwordHash),
  )
  if (!account || !isCorrect) refuse('Login failed')
  return runInTransaction(() => logIn(session, account))
}

/** Returns the account of a login token. Refuses the request if another account is signed in on this connection. */
function requireTokenAccount(session: Session, token: unknown): Account {
  const account = findAccountByToken(parseText(token))
  if (!account || account.isWiped) refuse('Not authorized')
  if (session.token && requireSessionAccount(session)._id !== account._id) refuse('Not allowed')
  return account
}

/**
 * Whether this is the account's current password. Wrong guesses delay the next check.
 *
 * If the app repeats a request to set a new password, the new password is already the current one. The methods
 * below use this to let the repeated request succeed.
 */
const isCurrentPassword = ({ addressKey, passwordHash }: Account, digest: string) =>
  checkPasswordWithDelay(addressKey, () => isCorrectPassword(digest, passwordHash))

function setPassword(account: Account, passwordHash: string, keptTokens: (string | null)[]): void {
  accounts.put({ ...account, passwordHash })
  revokeOtherLoginTokens(account._id, keptTokens)
}

export const accountMethods: Record<string, Method> = {
  login(session, input) {
    const request = parseFields(input)
    if (request.resume) return resume(session, request.resume)
    if (request.user) return loginWithPassword(session, request)
    return runInTransaction(() => logIn(session, findOrCreateProviderAccount(request)))
  },

  async createUser(session, input) {
    const { email, password, profile } = parseFields(input)
    const address = parseText(email)
    const name = parseText(parseFields(profile).name)
    const digest = parsePasswordDigest(password)
    const existing = findAccountByAddress(address)
    // Check the password even if the address is verified. Otherwise, the
    // response time would reveal which addresses are verified.
    const isRepeated = existing !== undefined && (await isCurrentPassword(existing, digest))
    const passwordHash = await hashPassword(digest)
    return runInTransaction(() => {
      const account = isRepeated ? accounts.get(existing._id) : undefined
      if (!account || account.isVerified) {
        return logIn(session, createAccount({ address, name, passwordHash, isVerified: false }))
      }
      const renamed = { ...account, name }
      accounts.put(renamed)
      return logIn(session, renamed)
    })
  },

  /** Succeeds even if no user is signed in, because clients also log out after a failed login. */
  logout(session) {
    const { token } = session
    session.token = null
    if (token) runInTransaction(() => revokeLoginToken(token))
    return null
  },

  /** Returns the same answer for unknown addresses. Otherwise, anybody could find out who has an account. */
  forgotPassword(_session, input) {
    const account = findAccountByAddress(parseText(parseFields(input).email))
    if (account)
      runInTransaction(() => sendLinkByMail('new password', account.address, account._id))
    return null
  },

  async resetPassword(session, token, newPassword) {
    const digest = parsePasswordDigest(newPassword)
    const { subjectId, isUsed, isExpired } = findLink('new password', parseText(token))
    const owner = accounts.get(subjectId)
    if (isUsed && !isExpired && owner && (await isCurrentPassword(owner, digest))) {
      return runInTransaction(() => ({ id: owner._id, token: createLoginToken(owner._id) }))
    }
    const passwordHash = await hashPassword(digest)
    return runInTransaction(() => {
      const account = accounts.get(redeemLink('new password', parseText(token)).subjectId)
      if (!account) refuse('Not allowed')
      // Opening the link from the mail also proves that the address belongs to the user.
      setPassword(markAddressAsVerified(account), passwordHash, [session.token])
      return { id: account._id, token: createLoginToken(account._id) }
    })
  },

  async changePassword(session, oldPassword, newPassword) {
    const account = requireSessionAccount(session)
    const digest = parsePasswordDigest(newPassword)
    if (!(await isCurrentPassword(account, parsePasswordDigest(oldPassword)))) {
      if (await isCurrentPassword(account, digest)) return { passwordChanged: true }
      refuse('Incorrect password')
    }
    const next = await hashPassword(digest)
    runInTransaction(() => setPassword(requireSessionAccount(session), next, [session.token]))
    return { passwordChanged: true }
  },

  /** Adds a password to an account that was created through an external sign-in provider. */
  async setPassword(session, token, newPassword) {
    const digest = parsePasswordDigest(newPassword)
    const current = requireTokenAccount(session, token)
    if (current.passwordHash !== null && (await isCurrentPassword(current, digest))) return null
    const next = await hashPassword(digest)
    return runInTransaction(() => {
      const account = requireTokenAccount(session, token)
      if (account.passwordHash !== null) refuse('Not allowed')
      setPassword(account, next, [session.token, parseText(token)])
      return null
    })
  },

  /** Succeeds even if the address is already verified, because users may open the link twice. */
  verifyEmail: (_session, token) =>
    runInTransaction(() => {
      const { subjectId, isExpired } = findLink('verification', parseText(token))
      const account = accounts.get(subjectId)
      if (!account || (isExpired && !account.isVerified)) refuse('Not allowed')
      return { id: markAddressAsVerified(account)._id }
    }),

  resendVerificationEmail(session, address) {
    const account = address ? findAccountByAddress(parseText(address)) : getSessionAccount(session)
    if (account && !account.isVerified) {
      runInTransaction(() => sendLinkByMail('verification', account.address, account._id))
    }
    return null
  },

  /**
   * Deleting an account closes its live connections. Resetting `session.token` keeps this connection open
   * until the client has received the answer.
   */
  wipeAccount: (session, token) =>
    runInTransaction(() => {
      wipeAccount(requireTokenAccount(session, token))
      session.token = null
      return true
    }),
}
