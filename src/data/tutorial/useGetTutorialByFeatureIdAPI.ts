/*
 * Loads the tutorial of one feature through React Query, keyed by the feature's id. The result has
 * the same shape whether or not the server finds a tutorial.
 */
import { useQuery } from '@tanstack/react-query'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import type { TutorialStep } from '@/core/types/tutorial'
import { getPlatform } from '@/core/utils/deviceClass'
import { reportFailure } from '@/data/shared/reportFailure'
import { TUTORIAL_BY_FEATURE_ID } from './documents'
import { TutorialQueryKey } from './TutorialQueryKey'

/** Loads the steps of a feature's tutorial, in order. */
export function useGetTutorialByFeatureIdAPI({ featureId }: { featureId: string }) {
  return useQuery({
    queryKey: TutorialQueryKey.getTutorialByFeatureId({ featureId }),
    queryFn: async () => {
      const { getTutorialByFeatureId } = await client.request(TUTORIAL_BY_FEATURE_ID, {
        featureId,
        platforms: getPlatform(),
      })
      // If the server answers null, callers get `{ count: 0, tutorials: [] }` and need no null
      // checks.
      return {
        count: getTutorialByFeatureId?.count ?? 0,
        tutorials: castToRecord<TutorialStep[]>(getTutorialByFeatureId?.tutorials ?? []),
      }
    },
    gcTime: 0,
    retry: 1,
    meta: {
      // Unlike in `useGetListFeatureAPI`, no toast function is passed on here.
      onError: (error) => reportFailure('useTutorialAPI.useGetTutorialByFeatureIdAPI', error),
    },
  })
}
