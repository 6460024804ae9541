import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { convertEntriesToCurrency } from '../reports/convertEntriesToCurrency.ts'
import { calculateMemberBalances } from '../reports/groupBalances.ts'
import { readCombinedEntries } from '../reports/storedSums.ts'
import { selectTransactions } from './selectTransactions.ts'
import type { Transaction } from './transaction.ts'

/**
 * Refuses a new transfer if the user sends more than they owe the recipient. Otherwise, users who were removed from a
 * group could still create debts in it.
 */
export function requireDebt(actor: Account, profile: Profile, transfer: Transaction): void {
  const currency = getMainCurrency(profile)
  const entries = [
    ...readCombinedEntries(selectTransactions(actor, profile, {}), currency),
    ...convertEntriesToCurrency([transfer], currency),
  ]
  const balance = calculateMemberBalances(entries, actor._id).get(transfer.recipientId ?? '') ?? 0
  if (balance > 0) refuse('More than the debt')
}
