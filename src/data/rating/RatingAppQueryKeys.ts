/**
 * Builds the query key for ratings, giving each user id its own cache entry.
 */
export const RatingAppQueryKeys = {
  getAppRatingsByUserId: (userId: string) => ['getAppRatings', userId] as const,
}
