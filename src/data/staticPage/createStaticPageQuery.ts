/*
 * Fetches a legal page and reduces the response to an HTML string, cached separately for each page
 * and language.
 */
import { queryOptions } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { GET_STATIC_PAGE } from './documents'
import { extractPageHtml } from './extractPageHtml'
import { type StaticPageName, StaticPageQueryKeys } from './StaticPageQueryKeys'

/** Returns the query options that load a legal page as HTML. */
export const createStaticPageQuery = (name: StaticPageName, language: string) =>
  queryOptions({
    queryKey: StaticPageQueryKeys.getStaticPageByName(name, language),
    queryFn: async () => {
      const { getStaticPageByName } = await client.request(GET_STATIC_PAGE, {
        params: { language, name },
      })
      // A missing page becomes an empty string, because TanStack Query treats undefined as a
      // failed query.
      return extractPageHtml(getStaticPageByName?.contents)
    },
  })
