/*
 * Requests the default split as a mutation, because it runs on demand and not when a screen
 * appears, and shows the root loading state from the start of the request until it has settled.
 */
import { useMutation } from '@tanstack/react-query'
import type { JarType } from '@/core/constants/categories'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { SET_DEFAULT_AUTO_SPLIT_PERCENT } from './documents'

export interface DefaultAutoSplit {
  type: JarType
  percent: number
}

/**
 * Loads the default percentages for dividing an income between the jars. In spite of its name, the request changes
 * nothing.
 */
export function useSetDefaultAutoSplitPercentAPI() {
  const dispatch = useAppDispatch()
  return useMutation({
    // Reads the profile id when the mutation runs, so a profile selected after the last render
    // still counts.
    mutationFn: async () => {
      const answer = await client.request(SET_DEFAULT_AUTO_SPLIT_PERCENT, {
        accountProfileId: getSelectedProfileId(),
      })
      return {
        setDefaultAutoSplitPercent: castToRecord<DefaultAutoSplit[]>(
          answer.setDefaultAutoSplitPercent ?? [],
        ),
      }
    },
    retry: shouldRetryOnce,
    // Runs once before the first attempt, so a retry stays under the same loading state.
    onMutate: () => {
      dispatch(startLoadingRoot())
    },
    // Runs after success and after failure, so an error cannot leave the loading state on.
    onSettled: () => {
      dispatch(stopLoadingRoot())
    },
    onError: (error) => reportFailure('useSetDefaultAutoSplitPercentAPI', error),
  })
}
