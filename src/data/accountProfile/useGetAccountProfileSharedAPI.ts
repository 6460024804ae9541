import { useQuery } from '@tanstack/react-query'
import { colorList } from '@/core/constants/avatars'
import { COLORS } from '@/core/constants/colors'
import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { toRecord } from '@/core/server/toRecord'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { setGroupMembers } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { SharedMember } from '@/core/types/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { GET_ACCOUNT_PROFILE_MEMBER_SHARED } from './documents'
import { isShared } from './membership'

const RETRY_INTERVAL = 10_000

/** Nobody asks for nicknames, and the colour is the device's. */
type AnsweredMember = Omit<SharedMember, 'nickname' | 'color'>

const withColor = (member: AnsweredMember, index: number): SharedMember => ({
  ...member,
  color: COLORS[colorList[index % colorList.length] ?? colorList[0]],
})

async function requestMembers(accountProfileId: string, signal: AbortSignal) {
  const { getAccountProfileMembersShared } = await client.request(
    GET_ACCOUNT_PROFILE_MEMBER_SHARED,
    { accountProfileId },
  )
  const members = toRecord<AnsweredMember[]>(getAccountProfileMembersShared ?? []).map(withColor)
  // Meanwhile they may have been asked for anew, or another profile may have been selected.
  if (!signal.aborted && selectedProfileId() === accountProfileId) {
    store.dispatch(setGroupMembers(members))
  }
  return members
}

/** The members of the selected profile, asked for anew by every screen and kept in the store too. */
export function useGetAccountProfileSharedAPI() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const profileId = profile?._id ?? ''
  return useQuery({
    queryKey: AccountProfileQueryKeys.getAccountProfileShared(profileId),
    queryFn: ({ signal }) => requestMembers(profileId, signal),
    enabled: isShared(profile),
    gcTime: 0,
    retry: 1,
    // Without them nobody can share a bill: they come as soon as the server answers.
    refetchInterval: ({ state: { error } }) =>
      error && !(error instanceof ServerError) ? RETRY_INTERVAL : false,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useGetAccountProfileSharedAPI', text: error }),
    },
  })
}
