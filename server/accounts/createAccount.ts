/*
 * Creates accounts and marks their addresses as verified. Pending invitations are delivered only
 * once an address is verified: directly in `createAccount` if it already is, otherwise later
 * through `markAddressAsVerified`. Both store the account before they deliver.
 */
import { refuse } from '../base/refusal.ts'
import { createId } from '../base/secrets.ts'
import { now } from '../base/time.ts'
import { deliverPendingInvitations } from '../profiles/sharing.ts'
import { type Account, accounts, findAccountByAddress, toAddressKey } from './account.ts'

const isAddress = (text: string) => /^[^\s@]+@[^\s@]+$/.test(text)

export function createAccount(
  details: Pick<Account, 'address' | 'name' | 'passwordHash' | 'isVerified'>,
): Account {
  const address = details.address.trim()
  if (!isAddress(address)) refuse('Bad request')
  if (findAccountByAddress(address)) refuse('Email already exists')
  const account: Account = {
    ...details,
    _id: createId(),
    createdAt: now(),
    address,
    addressKey: toAddressKey(address),
    picture: '',
    language: null,
    latestActiveAccountProfileId: null,
    isReadTutorial: false,
    isWiped: false,
  }
  accounts.put(account)
  if (account.isVerified) deliverPendingInvitations(account)
  return account
}

export function markAddressAsVerified(account: Account): Account {
  // A link opened twice ends here the second time, so nothing is stored and no invitations are
  // delivered again.
  if (account.isVerified) return account
  const verified = { ...account, isVerified: true }
  accounts.put(verified)
  deliverPendingInvitations(verified)
  return verified
}
