import type { Account } from '../accounts/account.ts'
import { refuse } from '../base/refusal.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import { convertEntriesToCurrency, sumEntries } from '../reports/convertEntriesToCurrency.ts'
import { calculateMemberBalances } from '../reports/groupBalances.ts'
import { readCombinedEntries } from '../reports/storedSums.ts'
import { selectTransactions } from './selectTransactions.ts'
import type { Transaction } from './transaction.ts'

/**
 * Refuses a new transfer if the user sends more than they owe the recipient, or owes them nothing. Otherwise, users who
 * were removed from a group could still create debts in it, or send its members messages with transfers of 0.
 */
export function requireDebt(actor: Account, profile: Profile, transfer: Transaction): void {
  const currency = getMainCurrency(profile)
  const entries = readCombinedEntries(selectTransactions(actor, profile, {}), currency)
  const balances = calculateMemberBalances(entries, actor._id)
  const debt = -(balances.get(transfer.recipientId ?? '') ?? 0)
  const amount = sumEntries(convertEntriesToCurrency([transfer], currency))
  if (transfer.amount === 0 || debt <= 0 || amount > debt) refuse('More than the debt')
}
