import type { Account } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { refuse } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { now } from '../base/time.ts'

interface Rating {
  _id: string
  /** null for a rating by somebody without an account: it counts, but nobody gets it back. */
  accountId: string | null
  platform: string
  userType: string
  ratingScore: number
  createdAt: number
}

const ratings = defineCollection<Rating, 'accountId' | 'platform'>({
  name: 'ratings',
  indexes: [['accountId', 'platform']],
  audience: () => [],
})

interface Given {
  platform?: string | null
  userType?: string | null
  ratingScore?: number | null
}

export function rate(account: Account | undefined, { platform, userType, ratingScore }: Given) {
  if (!ratingScore || ratingScore < 1 || ratingScore > 5) refuse('Bad request')
  ratings.put({
    _id: newId(),
    accountId: account?._id ?? null,
    platform: platform ?? '',
    userType: userType ?? '',
    ratingScore,
    createdAt: now(),
  })
}

export const ratingsOf = (account: Account | undefined, platform: string) =>
  account ? ratings.find({ accountId: account._id, platform }) : []
