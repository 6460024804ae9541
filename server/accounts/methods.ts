import { transaction } from '../base/database.ts'
import { refuse } from '../base/refusal.ts'
import { readFields, readText } from '../base/untyped.ts'
import { accountOf, type Method, requireAccount, type Session } from '../ddp/session.ts'
import { findLink, mailLink, redeemLink } from '../mails/links.ts'
import { type Account, accounts, findByAddress, toAddressKey } from './account.ts'
import { inTime } from './guesses.ts'
import {
  accountOfToken,
  createLoginToken,
  endLoginToken,
  endOtherLoginTokens,
} from './loginTokens.ts'
import { hashPassword, isPassword, readDigest } from './password.ts'
import { accountOfProvider } from './providerLogin.ts'
import { createAccount, verifyAddress } from './signUp.ts'
import { wipeAccount } from './wipe.ts'

/** Login tokens do not expire, but clients expect a date. */
const NEVER = new Date('9999-12-31')

function logIn(session: Session, account: Account, token = createLoginToken(account._id)) {
  session.token = token
  return { id: account._id, token, tokenExpires: NEVER }
}

function resume(session: Session, token: unknown) {
  const account = accountOfToken(readText(token))
  if (!account || account.isWiped) refuse('Login failed')
  return logIn(session, account, readText(token))
}

async function loginWithPassword(session: Session, request: Record<string, unknown>) {
  const digest = readDigest(request.password)
  const address = readText(readFields(request.user).email)
  const account = findByAddress(address)
  const isCorrect = await inTime(toAddressKey(address), () =>
    isPassword(digest, account?.passwordHash),
  )
  if (!account || !isCorrect) refuse('Login failed')
  return transaction(() => logIn(session, account))
}

/** Returns the account of a login token. Refuses the token if another account is signed in on this connection. */
function requireTokenAccount(session: Session, token: unknown): Account {
  const account = accountOfToken(readText(token))
  if (!account || account.isWiped) refuse('Not authorized')
  if (session.token && requireAccount(session)._id !== account._id) refuse('Not allowed')
  return account
}

/**
 * Whether a password is the account's present one. An answer may be lost, and the user may press the button again: then a
 * request for a new password finds it already set. Counts as an attempt to guess the password.
 */
const isPresentPassword = ({ addressKey, passwordHash }: Account, digest: string) =>
  inTime(addressKey, () => isPassword(digest, passwordHash))

function setPassword(account: Account, passwordHash: string, kept: (string | null)[]): void {
  accounts.put({ ...account, passwordHash })
  endOtherLoginTokens(account._id, kept)
}

export const accountMethods: Record<string, Method> = {
  login(session, given) {
    const request = readFields(given)
    if (request.resume) return resume(session, request.resume)
    if (request.user) return loginWithPassword(session, request)
    return transaction(() => logIn(session, accountOfProvider(request)))
  },

  async createUser(session, given) {
    const { email, password, profile } = readFields(given)
    const address = readText(email)
    const name = readText(readFields(profile).name)
    const digest = readDigest(password)
    const existing = findByAddress(address)
    // Checked for every existing account, so that the time of the answer does not reveal whether it is verified.
    const isRepeated = existing !== undefined && (await isPresentPassword(existing, digest))
    const passwordHash = await hashPassword(digest)
    return transaction(() => {
      const account = isRepeated ? accounts.get(existing._id) : undefined
      if (!account || account.isVerified) {
        return logIn(session, createAccount({ address, name, passwordHash, isVerified: false }))
      }
      const renamed = { ...account, name }
      accounts.put(renamed)
      return logIn(session, renamed)
    })
  },

  /** Also succeeds if nobody is signed in, because clients call it after a failed login. */
  logout(session) {
    const { token } = session
    session.token = null
    if (token) transaction(() => endLoginToken(token))
    return null
  },

  /** Returns the same answer for unknown addresses, so that it does not reveal who has an account. */
  forgotPassword(_session, given) {
    const account = findByAddress(readText(readFields(given).email))
    if (account) transaction(() => mailLink('new password', account.address, account._id))
    return null
  },

  async resetPassword(session, token, given) {
    const digest = readDigest(given)
    const { subjectId, isUsed, isExpired } = findLink('new password', readText(token))
    const owner = accounts.get(subjectId)
    if (isUsed && !isExpired && owner && (await isPresentPassword(owner, digest))) {
      return transaction(() => ({ id: owner._id, token: createLoginToken(owner._id) }))
    }
    const passwordHash = await hashPassword(digest)
    return transaction(() => {
      const account = accounts.get(redeemLink('new password', readText(token)).subjectId)
      if (!account) refuse('Not allowed')
      // The user has opened a link from a mail, which also proves that the address is theirs.
      setPassword(verifyAddress(account), passwordHash, [session.token])
      return { id: account._id, token: createLoginToken(account._id) }
    })
  },

  async changePassword(session, old, given) {
    const account = requireAccount(session)
    const digest = readDigest(given)
    if (!(await isPresentPassword(account, readDigest(old)))) {
      if (await isPresentPassword(account, digest)) return { passwordChanged: true }
      refuse('Incorrect password')
    }
    const next = await hashPassword(digest)
    transaction(() => setPassword(requireAccount(session), next, [session.token]))
    return { passwordChanged: true }
  },

  /** Sets the first password of an account that was created through a provider. */
  async setPassword(session, token, given) {
    const digest = readDigest(given)
    const present = requireTokenAccount(session, token)
    if (present.passwordHash !== null && (await isPresentPassword(present, digest))) return null
    const next = await hashPassword(digest)
    return transaction(() => {
      const account = requireTokenAccount(session, token)
      if (account.passwordHash !== null) refuse('Not allowed')
      setPassword(account, next, [session.token, readText(token)])
      return null
    })
  },

  /** Also succeeds if the address is already verified, because users may open the link twice. */
  verifyEmail: (_session, token) =>
    transaction(() => {
      const { subjectId, isExpired } = findLink('verification', readText(token))
      const account = accounts.get(subjectId)
      if (!account || (isExpired && !account.isVerified)) refuse('Not allowed')
      return { id: verifyAddress(account)._id }
    }),

  resendVerificationEmail(session, address) {
    const account = address ? findByAddress(readText(address)) : accountOf(session)
    if (account && !account.isVerified) {
      transaction(() => mailLink('verification', account.address, account._id))
    }
    return null
  },

  /** Closes all live connections of the account except this one, which still has to receive the answer. */
  wipeAccount: (session, token) =>
    transaction(() => {
      wipeAccount(requireTokenAccount(session, token))
      session.token = null
      return true
    }),
}
