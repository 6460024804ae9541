import { useQueries } from '@tanstack/react-query'
import { useTranslate } from '@/core/translation/useTranslate'
import { STATIC_PAGES } from './StaticPageQueryKeys'
import { staticPageQuery } from './staticPageQuery'

/** The terms and the privacy policy, in this order. A page that fails is no reason for a message. */
export function useCombinedQueries() {
  const { language } = useTranslate().i18n
  return useQueries({ queries: STATIC_PAGES.map((name) => staticPageQuery(name, language)) })
}
