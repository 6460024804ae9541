import { useQuery } from '@tanstack/react-query'
import { colorList } from '@/core/constants/avatars'
import { COLORS } from '@/core/constants/colors'
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { setGroupMembers } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { SharedMember } from '@/core/types/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { GET_ACCOUNT_PROFILE_MEMBER_SHARED } from './documents'
import { isSharedProfile } from './membership'

const RETRY_INTERVAL = 10_000

/** A member in the server's answer, without the nickname and the colour. */
type ServerMember = Omit<SharedMember, 'nickname' | 'color'>

const withColor = (member: ServerMember, index: number): SharedMember => ({
  ...member,
  color: COLORS[colorList[index % colorList.length] ?? colorList[0]],
})

async function requestMembers(accountProfileId: string, signal: AbortSignal) {
  const { getAccountProfileMembersShared } = await client.request(
    GET_ACCOUNT_PROFILE_MEMBER_SHARED,
    { accountProfileId },
  )
  const members = castToRecord<ServerMember[]>(getAccountProfileMembersShared ?? []).map(withColor)
  // Ignore an outdated answer: a newer request may be running, or the user may have selected another profile.
  if (!signal.aborted && getSelectedProfileId() === accountProfileId) {
    store.dispatch(setGroupMembers(members))
  }
  return members
}

/** Loads the members of the selected profile and stores them in the Redux store. */
export function useGetAccountProfileSharedAPI() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const profileId = profile?._id ?? ''
  return useQuery({
    queryKey: AccountProfileQueryKeys.getAccountProfileShared(profileId),
    queryFn: ({ signal }) => requestMembers(profileId, signal),
    enabled: isSharedProfile(profile),
    gcTime: 0,
    retry: 1,
    // The user cannot split a bill until the members are loaded, so retry until the server answers.
    refetchInterval: ({ state: { error } }) =>
      error && !(error instanceof ServerError) ? RETRY_INTERVAL : false,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useGetAccountProfileSharedAPI', text: error }),
    },
  })
}
