import { useQueries } from '@tanstack/react-query'
import { useTranslate } from '@/core/translation/useTranslate'
import { createStaticPageQuery } from './createStaticPageQuery'
import { STATIC_PAGES } from './StaticPageQueryKeys'

/** Loads the terms of use and the privacy policy, in this order. Shows no error message if a page cannot be loaded. */
export function useCombinedQueries() {
  const { language } = useTranslate().i18n
  return useQueries({ queries: STATIC_PAGES.map((name) => createStaticPageQuery(name, language)) })
}
