/*
 * Defines the two tag queries: one finds suggestions for a search text, the other reads the tags
 * of a profile page by page.
 */
import { graphql } from '@/core/server/graphql'

/**
 * All variables are nullable, so a caller may omit any of them.
 */
export const GET_SUGGEST_TAGS = graphql(`
  query SuggestTags(
    $userId: String
    $language: String
    $transactionType: String
    $searchText: String
    $limit: Int
  ) {
    suggestTags(
      userId: $userId
      language: $language
      transactionType: $transactionType
      searchText: $searchText
      limit: $limit
    ) {
      name
    }
  }
`)

/**
 * `nextPage` is null when no further page follows.
 */
export const GET_TRANSACTION_TAGS_FILTER = graphql(`
  query getFilterTransactionTags(
    $accountProfileId: String!
    $isGroup: Boolean!
    $pagination: PaginationInput!
  ) {
    getFilterTransactionTags(
      accountProfileId: $accountProfileId
      isGroup: $isGroup
      pagination: $pagination
    ) {
      nextPage
      tags
    }
  }
`)
