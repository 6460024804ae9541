import { useQuery } from '@tanstack/react-query'
import { Platform } from 'react-native'
import { client } from '@/core/server/client'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { LoggerService } from '@/core/utils/logger'
import { GET_APP_RATINGS_BY_USER_ID } from './documents'
import { RatingAppQueryKeys } from './RatingAppQueryKeys'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** Loads a user's ratings on this platform, newest first. */
export async function requestRatings(userId: string) {
  const platform = Platform.OS
  const { getAppRatings } = await client.request(GET_APP_RATINGS_BY_USER_ID, { userId, platform })
  const ratings = (getAppRatings ?? []).filter((rating) => rating !== null)
  return ratings.sort((a, b) => String(b.createdAt).localeCompare(String(a.createdAt)))
}

/** Returns the user's ratings on this platform. For guests, returns only the ratings sent since the app was started. */
export function useGetAppRatingsByUserId() {
  const userId = String(useAppSelector(getUserInfo)?._id ?? '')
  // Do not load ratings for guests, who all have the same id and would get each other's ratings.
  const { isPaidRoleByUser: hasAccount } = useRole()
  return useQuery({
    queryKey: RatingAppQueryKeys.getAppRatingsByUserId(userId),
    queryFn: () => requestRatings(userId),
    enabled: hasAccount,
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useGetAppRatingsByUserId', text: error }),
    },
  })
}
