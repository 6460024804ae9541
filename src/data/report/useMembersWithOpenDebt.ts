/*
 * Keeps the members with open debts in a query whose key holds the profile and the ids of its
 * former members, so a change in either loads the list again.
 */
import { useQuery } from '@tanstack/react-query'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers, getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { SharedMember } from '@/core/types/accountProfile'
import { findFormerMembers, loadMembersWithOpenDebt } from './loadMembersWithOpenDebt'

/**
 * A shared constant, so that renders without data return the same array and effects that depend on
 * it do not run again.
 */
const NO_MEMBERS: SharedMember[] = []

/** Returns the members from `loadMembersWithOpenDebt`. Returns an empty list until they are loaded. */
export function useMembersWithOpenDebt(isEnabled: boolean): readonly SharedMember[] {
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const formerIds = findFormerMembers(useAppSelector(getGroupMembers)).map(({ userId }) => userId)
  const { data = NO_MEMBERS } = useQuery({
    queryKey: ['unsettled members', profileId, formerIds],
    // The wrapper keeps the query's context object from arriving as `namedId`.
    queryFn: () => loadMembersWithOpenDebt(),
    enabled: isEnabled && formerIds.length > 0,
    gcTime: 0,
  })
  return data
}
