/*
 * Stores app ratings from accounts and guests, and lists the caller's own ratings for one
 * platform. Saving checks the score first, then lets createRecordOnce supply the id and run the
 * callback that builds and stores the record.
 */
import type { Account } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { createRecordOnce } from '../base/createRecordOnce.ts'
import type { Extensions } from '../base/extensions.ts'
import { refuse } from '../base/refusal.ts'
import { now } from '../base/time.ts'

interface Rating {
  _id: string
  /** Null for ratings by guests. These are stored, but never returned. */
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

interface RatingInput {
  platform?: string | null
  userType?: string | null
  ratingScore?: number | null
}

export function saveRating(
  account: Account | undefined,
  { platform, userType, ratingScore }: RatingInput,
  extensions: Extensions,
) {
  // The first test catches a missing score as well as 0, and narrows the type to a number for the
  // record below. Scores of 1 and 5 are accepted.
  if (!ratingScore || ratingScore < 1 || ratingScore > 5) refuse('Bad request')
  createRecordOnce(ratings, account?._id ?? '', extensions, (_id) => {
    const rating = {
      _id,
      accountId: account?._id ?? null,
      platform: platform ?? '',
      userType: userType ?? '',
      ratingScore,
      createdAt: now(),
    }
    ratings.put(rating)
    return rating
  })
}

/**
 * Guests get an empty list, because their ratings have no account id to search by.
 */
export const findRatings = (account: Account | undefined, platform: string) =>
  account ? ratings.find({ accountId: account._id, platform }) : []
