import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { convertEntries } from '../reports/convertEntries.ts'
import { calculateBalances } from '../reports/groupBalances.ts'
import { readCombinedEntries } from '../reports/storedSums.ts'
import { findTransactions } from './findTransactions.ts'
import type { Transaction } from './transaction.ts'

/**
 * Refuses a new transfer if the user sends more than they owe the recipient. Otherwise, users who were removed from a
 * group could still create debts in it.
 */
export function requireDebt(actor: Account, profile: Profile, transfer: Transaction): void {
  const currency = getMainCurrency(profile)
  const entries = [
    ...readCombinedEntries(findTransactions(actor, profile, {}), currency),
    ...convertEntries([transfer], currency),
  ]
  const balance = calculateBalances(entries, actor._id).get(transfer.recipientId ?? '') ?? 0
  if (balance > 0) refuse('More than the debt')
}
