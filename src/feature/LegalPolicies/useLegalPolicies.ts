/*
 * Keeps the index of the selected page and loads the text that belongs to it, so a new index leads
 * to a new query.
 */
import { useEffect, useState } from 'react'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { convertedHtml } from '@/core/utils/convertedHtml'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import { STATIC_PAGES } from '@/data/staticPage/StaticPageQueryKeys'
import { useGetStaticPageByNameAPI } from '@/data/staticPage/useGetStaticPageByNameAPI'

export function useLegalPolicies() {
  const { unitControlIndexDefault = 0 } = useRouteParams<'LEGAL_POLICIES'>()
  const [unitControlIndex, setUnitControlIndex] = useState(unitControlIndexDefault)
  // `useState` uses its argument only for the first render, so a later change of the route
  // parameter has to be copied.
  useEffect(() => setUnitControlIndex(unitControlIndexDefault), [unitControlIndexDefault])

  // An index without a page loads the first page.
  const { data, error, isFetching, refetch } = useGetStaticPageByNameAPI(
    STATIC_PAGES[unitControlIndex] ?? STATIC_PAGES[0],
  )
  useRetryWhenReachable({ error, isFetching }, refetch)

  return {
    unitControlIndex,
    setUnitControlIndex,
    html: data && convertedHtml(data),
    loading: isFetching,
    refetch,
  }
}
