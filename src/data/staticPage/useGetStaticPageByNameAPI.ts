import { useQuery } from '@tanstack/react-query'
import { useTranslate } from '@/core/translation/useTranslate'
import { reportFailure } from '@/data/shared/reportFailure'
import { createStaticPageQuery } from './createStaticPageQuery'
import type { StaticPageName } from './StaticPageQueryKeys'

/**
 * Loads a legal page in the current language. Shows the cached page first, but always loads the page again, because the
 * terms may have changed.
 */
export function useGetStaticPageByNameAPI(name: StaticPageName) {
  const { language } = useTranslate().i18n
  return useQuery({
    ...createStaticPageQuery(name, language),
    refetchOnWindowFocus: false,
    retry: 1,
    meta: {
      onError: (error) => reportFailure('useStaticPage.useGetStaticPageByNameAPI', error),
    },
  })
}
