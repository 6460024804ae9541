import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useRole } from '@/core/session/useRole'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { GET_SUGGEST_TAGS } from './documents'
import { TagsQueryKeys } from './TagsQueryKeys'

interface TagSearch {
  userId?: string
  /** The typed text. Call `refetch` whenever it changes. */
  searchText: string
  transactionType: string
  /** Whether the suggestions are visible. If not, no request is sent. */
  isShown: boolean
}

/** Loads tag suggestions from the server, if the selected profile is on the server. */
export function useGetSuggestTagsByUserId({
  userId,
  searchText,
  transactionType,
  isShown: areSuggestionsVisible,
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
    enabled: areSuggestionsVisible && isPaidRole && Boolean(userId || transactionType),
    // Load again only when `refetch` is called.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
    // Always return a new array, because the caller detects a new answer by comparing arrays.
    structuralSharing: false,
    meta: {
      onError: (error) => reportFailure('useTagsAPI.useGetSuggestTagsByUserId', error),
    },
  })

  return {
    /** Undefined after a failed search, because the previous suggestions belong to a different text. */
    data: isError ? undefined : data,
    isFetching,
    /** Loads suggestions for the current text, even while another request is running. */
    refetch,
  }
}
