import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { convertedHtml } from '@/core/utils/legalHtml'
import { STATIC_PAGES } from '@/data/staticPage/StaticPageQueryKeys'
import { useGetStaticPageByNameAPI } from '@/data/staticPage/useGetStaticPageByNameAPI'

interface LegalPoliciesParams {
  /** The page that shows first. */
  unitControlIndexDefault?: number
}

export function useLegalPolicies() {
  const { params } = useRoute<RouteProp<{ LEGAL_POLICIES: LegalPoliciesParams | undefined }>>()
  const { unitControlIndexDefault = 0 } = params ?? {}
  const [unitControlIndex, setUnitControlIndex] = useState(unitControlIndexDefault)
  useEffect(() => setUnitControlIndex(unitControlIndexDefault), [unitControlIndexDefault])

  const { data, isFetching, refetch } = useGetStaticPageByNameAPI(
    STATIC_PAGES[unitControlIndex] ?? STATIC_PAGES[0],
  )

  return {
    unitControlIndex,
    setUnitControlIndex,
    html: data && convertedHtml(data),
    loading: isFetching,
    refetch,
  }
}
