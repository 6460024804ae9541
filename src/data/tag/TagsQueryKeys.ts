interface SuggestedTags {
  userId?: string
  transactionType: string
}

interface UsedTags {
  accountProfileId: string
  transactionType?: string
}

export const TagsQueryKeys = {
  /** Without the typed text: every search of a user and a type takes the place of the one before. */
  getSuggestTagsByUserId: ({ userId, transactionType }: SuggestedTags) =>
    ['getSuggestTags', { userId, transactionType }] as const,
  getSuggestFilterTags: ({ accountProfileId, transactionType }: UsedTags) =>
    ['getSuggestFilterTags', { accountProfileId, transactionType }] as const,
}
