import type { Account } from '../accounts/account.ts'
import type { Hundredths } from '../base/money.ts'
import { isGroup, type Profile } from '../profiles/profile.ts'
import { findTransactions } from '../transactions/find.ts'
import { groupSums } from './group.ts'
import { readSums } from './keptSums.ts'

/** What each member of a group owes the caller in all; below zero the caller owes the member. */
export const openBalances = (
  caller: Account,
  profile: Profile,
  currency: string,
): ReadonlyMap<string, Hundredths> =>
  isGroup(profile)
    ? groupSums(readSums(findTransactions(caller, profile, {}), currency), caller._id).balances
    : new Map()
