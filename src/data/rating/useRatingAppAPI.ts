/*
 * Sends an app rating to the server and keeps the cached list of the user's ratings in step. The
 * mutation hands its work to createRecordOnce with two callbacks: find looks for a rating that has
 * already arrived, and create sends one. The check and the success handler share the list under
 * queryKey, with the newest rating first. The root loading state starts before the request and
 * stops once the mutation settles.
 */
import { useMutation } from '@tanstack/react-query'
import { Platform } from 'react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import type { Role } from '@/core/session/role'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import TranslateService from '@/core/translation/TranslateService'
import { createRecordOnce } from '@/data/shared/createRecordOnce'
import { reportFailure } from '@/data/shared/reportFailure'
import { RATING_APP } from './documents'
import { RatingAppQueryKeys } from './RatingAppQueryKeys'
import { requestRatings } from './useGetAppRatingsByUserId'

/**
 * Paid wins over trial: a role with both flags set gives PAID.
 */
function getUserType({ isPaid, isTrial }: Role) {
  if (isPaid) return 'PAID'
  return isTrial ? 'TRIAL' : 'FREE'
}

export function useRatingAppAPI() {
  const dispatch = useAppDispatch()
  const userId = String(useAppSelector(getUserInfo)?._id ?? '')
  const userType = getUserType(useRole().role())
  const queryKey = RatingAppQueryKeys.getAppRatingsByUserId(userId)

  const submitStartAPI = useMutation({
    mutationFn: ({ ratingScore }: { ratingScore: number }) =>
      createRecordOnce({
        key: `user/${userId} rating ${ratingScore}`,
        identifyingFields: { known: queryClient.getQueryData<object[]>(queryKey)?.length },
        async find([first]) {
          // The server returns no ratings for guests, so there is nothing to compare.
          if (first?.known === undefined) return undefined
          const ratings = await requestRatings(userId)
          // With 2 ratings known, a list of 3 whose first score equals ratingScore means that the
          // rating has arrived. The length check keeps an older rating with the same score from
          // counting.
          return ratings.length > first.known && ratings[0]?.ratingScore === ratingScore
        },
        async create(extensions) {
          const rating = { userId, userType, ratingScore, platform: Platform.OS }
          const { addAppRating } = await client.request(RATING_APP, rating, extensions)
          // Without this error, a rating that the server refused would be returned as created.
          if (!addAppRating?.isSuccess) throw new Error('The server has taken no rating')
          return true
        },
      }),
    onMutate: () => {
      dispatch(startLoadingRoot())
    },
    onSuccess: (_answer, { ratingScore }) => {
      const sent = { platform: Platform.OS, ratingScore, createdAt: new Date().toISOString() }
      queryClient.setQueryData<object[]>(queryKey, (earlier = []) => [sent, ...earlier])
      const text1 = TranslateService.translate('toast.rateSubmitted')
      showToast({ type: 'success', text1 })
    },
    onError: (error) => reportFailure('submitStartAPI', error),
    // Runs after success and failure alike, so a failed request can't leave the loading state on.
    onSettled: () => {
      dispatch(stopLoadingRoot())
      queryClient.invalidateQueries({ queryKey })
    },
  })

  return { submitStartAPI }
}
