import { useQuery } from '@tanstack/react-query'
import { useTranslate } from '@/core/translation/useTranslate'
import { reportFailure } from '@/data/shared/reportFailure'
import type { StaticPageName } from './StaticPageQueryKeys'
import { staticPageQuery } from './staticPageQuery'

/**
 * One legal page in the interface language. What is known of it shows at once, and every visit asks
 * for it anew, so that nobody reads terms that no longer hold.
 */
export function useGetStaticPageByNameAPI(name: StaticPageName) {
  const { language } = useTranslate().i18n
  return useQuery({
    ...staticPageQuery(name, language),
    refetchOnWindowFocus: false,
    retry: 1,
    meta: {
      onError: (error) => reportFailure('useStaticPage.useGetStaticPageByNameAPI', error),
    },
  })
}
