import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useRole } from '@/core/session/useRole'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { GET_SUGGEST_TAGS } from './documents'
import { TagsQueryKeys } from './TagsQueryKeys'

interface TagSearch {
  userId?: string
  /** The text as typed. After a change, `refetch` must be called. */
  searchText: string
  transactionType: string
  /** Whether the suggestions are visible. Until then, nothing is requested. */
  isShown: boolean
}

/** Loads suggested tags from the server if the selected profile is on the server. */
export function useGetSuggestTagsByUserId({
  userId,
  searchText,
  transactionType,
  isShown,
}: TagSearch) {
  const { isPaidRole } = useRole()
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: TagsQueryKeys.getSuggestTagsByUserId({ userId, transactionType }),
    queryFn: async () => {
      const language = TranslateService.language()
      const search = { userId, language, transactionType, searchText }
      const { suggestTags } = await client.request(GET_SUGGEST_TAGS, search)
      return (suggestTags ?? []).flatMap((tag) => (tag?.name ? { name: tag.name } : []))
    },
    enabled: isShown && isPaidRole && Boolean(userId || transactionType),
    // Load again only when `refetch` is called.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
    // Each answer must be a new array, because the caller recognises a new answer by that.
    structuralSharing: false,
    meta: {
      onError: (error) => reportFailure('useTagsAPI.useGetSuggestTagsByUserId', error),
    },
  })

  return {
    /** Undefined after a failed search, because the previous results belong to another text. */
    data: isError ? undefined : data,
    isFetching,
    /** Searches for the current text, even if another search is still running. */
    refetch,
  }
}
