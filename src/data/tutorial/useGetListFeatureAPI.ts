/*
 * Loads the list of tutorial features through React Query. The search text and the language form
 * the cache key, and the same two values go to the server together with the platform.
 */
import { useQuery } from '@tanstack/react-query'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TutorialFeature } from '@/core/types/tutorial'
import { getPlatform } from '@/core/utils/deviceClass'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { LIST_FEATURE } from './documents'
import { TutorialQueryKey } from './TutorialQueryKey'

/** Loads the features that have a tutorial, in the current language. */
export function useGetListFeatureAPI(keySearch = '') {
  const { language } = useTranslate().i18n
  const { showToastError } = useCommonFunction()
  // The language is part of the key, so switching it loads the list again. With a `gcTime` of 0, a
  // result is dropped once no component uses it.
  return useQuery({
    queryKey: [...TutorialQueryKey.getListFeatureQueryKey(keySearch), language],
    queryFn: async () => {
      const { getListFeature } = await client.request(LIST_FEATURE, {
        keySearch,
        language,
        platforms: getPlatform(),
      })
      // A null answer becomes an empty list.
      return castToRecord<TutorialFeature[]>(getListFeature ?? [])
    },
    gcTime: 0,
    retry: 1,
    meta: {
      onError: (error) =>
        reportFailure('useTutorialAPI.useGetListFeatureAPI', error, showToastError),
    },
  })
}
