import { useMutation } from '@tanstack/react-query'
import type { JarType } from '@/core/constants/categories'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { toRecord } from '@/core/server/toRecord'
import { useAppDispatch } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { SET_DEFAULT_AUTO_SPLIT_PERCENT } from './documents'

export interface DefaultAutoSplit {
  type: JarType
  percent: number
}

/** Loads the percentages that a new profile starts with. In spite of its name, the request changes nothing. */
export function useSetDefaultAutoSplitPercentAPI() {
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: async () => {
      const answer = await client.request(SET_DEFAULT_AUTO_SPLIT_PERCENT, {
        accountProfileId: selectedProfileId(),
      })
      return {
        setDefaultAutoSplitPercent: toRecord<DefaultAutoSplit[]>(
          answer.setDefaultAutoSplitPercent ?? [],
        ),
      }
    },
    retry: retryOnce,
    onMutate: () => {
      dispatch(startLoadingRoot())
    },
    onSettled: () => {
      dispatch(stopLoadingRoot())
    },
    onError: (error) => reportFailure('useSetDefaultAutoSplitPercentAPI', error),
  })
}
