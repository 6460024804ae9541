/*
 * Gathers what the tutorial screen needs: the params of the route select the tutorial to load and
 * also go into the pin actions.
 */
import { goBack } from '@/core/navigation/navigationRef'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import { useGetTutorialByFeatureIdAPI } from '@/data/tutorial/useGetTutorialByFeatureIdAPI'
import { usePinActions } from '@/feature/shared/ToolBar/usePinActions'

export function useTutorialDetail() {
  const {
    featureId,
    featureName,
    pinPageId = '',
    pinPageData,
  } = useRouteParams<'TUTORIAL_DETAIL'>()
  const featureLanguage = useAppSelector(getUserInfo)?.language
  const { data, error, isFetching, refetch } = useGetTutorialByFeatureIdAPI({ featureId })
  useRetryWhenReachable({ error, isFetching }, refetch)
  const { navigateToPinPage, onPressUnPin } = usePinActions({ pinPageId, pinPageData })

  // `hasFailed` needs both no data and no running request. A failed refetch therefore leaves
  // loaded steps on the screen, and a retry after a failed first load brings the skeleton back.
  return {
    featureName,
    tutorialDetail: data,
    hasFailed: !data && !isFetching,
    onRetry: refetch,
    pinPageId,
    onPressClose: goBack,
    // The language is undefined while the store has no user info.
    onPressPin: () => navigateToPinPage({ featureName, featureId, featureLanguage }),
    onPressUnPin,
  }
}
