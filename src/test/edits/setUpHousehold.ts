/*
 * Fills an in-memory server with the users, profiles and records that the edit tests work on. It
 * calls the server's own functions directly, without requests, and returns the ids by which the
 * editors find each record. The database must be opened first, because all later steps store
 * something in it.
 */
import { createHash } from 'node:crypto'
import type { TransactionType } from '@/core/types/transaction'
import { accounts } from '../../../server/accounts/account'
import { openDatabase } from '../../../server/base/database'
import { liveMethods } from '../../../server/methods'
import { pinOperations } from '../../../server/pins/operations'
import { profiles } from '../../../server/profiles/profile'
import { createProfile } from '../../../server/profiles/saveProfile'
import { createTransaction } from '../../../server/transactions/saveTransaction'

const DAY = 86_400_000

/**
 * Sends the password as a SHA-256 digest, the form in which Meteor clients send it. The returned
 * token later signs the user's devices in.
 */
async function signUp(name: string) {
  const digest = createHash('sha256').update('Secret-1').digest('hex')
  const password = { digest, algorithm: 'sha-256' }
  const user = { email: `${name}@example.vn`, password, profile: { name } }
  const login = await liveMethods.get('createUser')?.({ token: null, origin: '' }, user)
  return login as { id: string; token: string }
}

/**
 * Starts an empty server. An shares a family and two groups with Binh and Chi, and has created one record of each kind.
 */
export async function setUpHousehold() {
  openDatabase(':memory:')
  const [an, binh] = [await signUp('an'), await signUp('binh')]
  const account = accounts.get(an.id)
  if (!account) throw new Error('An has no account')
  // Chi gets no token and so has no device. A copy of An's account with its own id and address is
  // enough for somebody who only takes part in profiles and shares.
  accounts.put({ ...account, _id: 'chi', address: 'chi@example.vn', addressKey: 'chi@example.vn' })
  const memberIds = [an.id, binh.id, 'chi']

  const createSharedProfile = (profileType: string) => {
    const currencies = [{ code: 'VND', type: 'DEFAULT' }]
    const profile = createProfile(account, { name: 'Home', profileType, currencies })
    const [owner] = profile.members
    // Every member is a copy of the owner's entry. An keeps the owner's role, and the others
    // become plain members.
    const members = memberIds.flatMap((userId) =>
      owner ? { ...owner, userId, role: userId === an.id ? owner.role : ('Member' as const) } : [],
    )
    profiles.put({ ...profile, members })
    return profile._id
  }
  const [family, group] = [createSharedProfile('FAMILY'), createSharedProfile('GROUP')]

  // The fields in `others` come last and can replace the defaults. The bill's three shares of 30
  // add up to the default amount of 90, so a change of that amount must also change the shares.
  const record = (accountProfileId: string, type: TransactionType, others: object = {}) => {
    const date = Date.now() - DAY
    const payment = { accountProfileId, type, amount: 90, currency: 'VND', date, tags: ['food'] }
    return createTransaction(account, { ...payment, ...others })._id
  }
  const pinpage = { accountProfileId: family, title: 'June', screen: { name: 'REPORT' } }

  return {
    an,
    binh,
    memberIds,
    family,
    group,
    /** A group without transactions, which can be deleted. */
    emptyGroup: createSharedProfile('GROUP'),
    pin: String(pinOperations.createPinpage({ pinpage }, account)._id),
    transactions: {
      expense: record(family, 'EXPENSE', { category: 'play' }),
      income: record(family, 'INCOME'),
      bill: record(group, 'GROUP_EXPENSE', {
        splitFor: memberIds.map((memberId) => ({ memberId, amount: 30 })),
      }),
      transfer: record(group, 'SEND_MONEY', { recipient: { memberId: binh.id } }),
    },
  }
}

export type Household = Awaited<ReturnType<typeof setUpHousehold>>
