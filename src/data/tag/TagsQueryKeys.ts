interface SuggestedTags {
  userId?: string
  transactionType: string
}

interface UsedTags {
  accountProfileId: string
  transactionType?: string
}

export const TagsQueryKeys = {
  /** Does not contain the search text, so that each search replaces the cached result of the previous one. */
  getSuggestTagsByUserId: ({ userId, transactionType }: SuggestedTags) =>
    ['getSuggestTags', { userId, transactionType }] as const,
  getSuggestFilterTags: ({ accountProfileId, transactionType }: UsedTags) =>
    ['getSuggestFilterTags', { accountProfileId, transactionType }] as const,
}
