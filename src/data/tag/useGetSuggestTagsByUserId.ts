import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useRole } from '@/core/session/useRole'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { GET_SUGGEST_TAGS } from './documents'
import { TagsQueryKeys } from './TagsQueryKeys'

interface TagSearch {
  userId?: string
  /** As typed. A new text is searched for when the owner calls `refetch`. */
  searchText: string
  transactionType: string
  /** Somebody sees what is proposed: until then the server is not asked. */
  isShown: boolean
}

/** What the server proposes, while the selected profile is one of its own. */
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
    // Only a search asks again.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
    // Every answer is a new list, which tells its owner that the server was asked again.
    structuralSharing: false,
    meta: {
      onError: (error) => reportFailure('useTagsAPI.useGetSuggestTagsByUserId', error),
    },
  })

  return {
    /** What an earlier search has found is no answer to one that failed. */
    data: isError ? undefined : data,
    isFetching,
    /** Searches for the text as it is now, whatever is still under way. */
    refetch,
  }
}
