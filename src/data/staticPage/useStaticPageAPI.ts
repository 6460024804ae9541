import { queryOptions, useQueries, useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useTranslate } from '@/core/translation/useTranslate'
import { reportFailure } from '@/data/session/reportFailure'
import { GET_STATIC_PAGE } from './documents'
import { readPageHtml } from './readPageHtml'
import { STATIC_PAGES, type StaticPageName, StaticPageQueryKeys } from './StaticPageQueryKeys'

/** The legal pages in the interface language, as HTML. */
export const useStaticPageAPI = () => ({ useGetStaticPageByNameAPI, useCombinedQueries })

const pageQuery = (name: StaticPageName, language: string) =>
  queryOptions({
    queryKey: StaticPageQueryKeys.getStaticPageByName(name, language),
    queryFn: async () => {
      const { getStaticPageByName } = await client.request(GET_STATIC_PAGE, {
        params: { language, name },
      })
      return readPageHtml(getStaticPageByName?.contents)
    },
  })

/** One page, asked for anew by each visit, so that nobody reads terms that no longer hold. */
function useGetStaticPageByNameAPI(name: StaticPageName) {
  const { language } = useTranslate().i18n
  return useQuery({
    ...pageQuery(name, language),
    gcTime: 0,
    refetchOnWindowFocus: false,
    retry: 1,
    meta: {
      onError: (error) => reportFailure('useStaticPage.useGetStaticPageByNameAPI', error),
    },
  })
}

/** The terms and the privacy policy, in this order. A page that fails is no reason for a message. */
function useCombinedQueries() {
  const { language } = useTranslate().i18n
  return useQueries({ queries: STATIC_PAGES.map((name) => pageQuery(name, language)) })
}
