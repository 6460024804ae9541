/*
 * Requests the tags of one profile's transactions page by page, starting at page 1. The `nextPage`
 * of each answer is handed back as the `pageParam` of the following request. A failed request is
 * tried once more.
 */
import { useInfiniteQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import { GET_TRANSACTION_TAGS_FILTER } from './documents'
import { TagsQueryKeys } from './TagsQueryKeys'

const PAGE_LENGTH = 100

interface FilteredTags {
  isGroup: boolean
}

/**
 * Loads the tags of the selected profile's transactions from the server, when `refetch` is called. `data` contains only
 * the first page.
 */
export function useGetTransactionsTagsFilter({ isGroup }: FilteredTags) {
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  return useInfiniteQuery({
    queryKey: TagsQueryKeys.getSuggestFilterTags({ accountProfileId }),
    queryFn: async ({ pageParam }) => {
      const pagination = { page: pageParam, limit: PAGE_LENGTH }
      const { getFilterTransactionTags } = await client.request(GET_TRANSACTION_TAGS_FILTER, {
        accountProfileId,
        isGroup,
        pagination,
      })
      // A missing answer becomes an empty page and null entries are dropped, so readers of `tags`
      // need no null checks. A null `nextPage` tells the query that there are no more pages.
      return {
        nextPage: getFilterTransactionTags?.nextPage ?? null,
        tags: (getFilterTransactionTags?.tags ?? []).filter((tag) => tag !== null),
      }
    },
    initialPageParam: 1,
    getNextPageParam: ({ nextPage }) => nextPage,
    // Further pages stay in the cache but are not exposed, so callers read `data.tags` instead of
    // `data.pages`.
    select: ({ pages }) => pages[0],
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: {
      onError: (error) =>
        LoggerService({ funcName: 'useTagsAPI.useGetTransactionsTagsFilter', text: error }),
    },
  })
}
