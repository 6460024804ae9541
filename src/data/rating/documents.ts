/*
 * Declares the GraphQL documents for sending an app rating and for reading a user's ratings on one
 * platform.
 */
import { graphql } from '@/core/server/graphql'

export const RATING_APP = graphql(`
  mutation addAppRating(
    $userId: String
    $userType: String
    $ratingScore: Int
    $platform: String
  ) {
    addAppRating(
      userId: $userId
      userType: $userType
      ratingScore: $ratingScore
      platform: $platform
    ) {
      isSuccess
    }
  }
`)

/**
 * The query asks for no order, so `requestRatings` sorts the answer by `createdAt`.
 */
export const GET_APP_RATINGS_BY_USER_ID = graphql(`
  query GetAppRatings($userId: String, $platform: String) {
    getAppRatings(userId: $userId, platform: $platform) {
      platform
      ratingScore
      createdAt
    }
  }
`)
