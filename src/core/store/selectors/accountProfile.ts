import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'
import { addEmailsToNamesakes, findNamesakeEmails } from '@/core/utils/namesakes'

const selectProfiles = (state: RootState) => state.accountProfile

export const getAccountProfiles = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfiles }) => accountProfiles,
)
export const getSelectedAccountProfileId = createDeepEqualSelector(
  [selectProfiles],
  ({ selectedAccountProfileId }) => selectedAccountProfileId,
)
export const getSelectedAccountProfile = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfiles, selectedAccountProfileId }) =>
    accountProfiles.find(({ _id }) => String(_id) === String(selectedAccountProfileId)),
)
/** Returns the main currency of the selected profile. */
export const getDefaultCurrency = createDeepEqualSelector([getSelectedAccountProfile], (profile) =>
  profile?.currencies?.find(({ type }) => type === 'DEFAULT'),
)
export const getWillShowProfileListModal = createDeepEqualSelector(
  [selectProfiles],
  ({ willShowProfileListModal }) => willShowProfileListModal,
)
export const getCurrentIndexProfile = createDeepEqualSelector(
  [selectProfiles],
  ({ currentIndexProfile }) => currentIndexProfile,
)
export const getGroupMembers = createDeepEqualSelector(
  [selectProfiles],
  ({ groupMembers }) => groupMembers,
)
export const getNamesakeEmails = createDeepEqualSelector([getGroupMembers], findNamesakeEmails)
/** Returns the members of the selected profile. Adds the email address to names that several members share. */
export const getNamedMembers = createDeepEqualSelector(
  [getGroupMembers, getNamesakeEmails],
  (members, namesakes) => addEmailsToNamesakes(members, namesakes),
)

export const getAccountProfilesUnreadCount = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfilesUnreadCount }) => accountProfilesUnreadCount,
)
/**
 * Returns the numbers of unread messages for the "global" and "profile" tabs of the chat. Both are 0 until the
 * numbers have been loaded.
 */
export const getUnreadCountByProfile = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfilesUnreadCount, globalUnreadCount, selectedAccountProfileId }) => {
    if (!accountProfilesUnreadCount.length) return { global: 0, profile: 0 }
    const selected = accountProfilesUnreadCount.find(
      ({ accountProfileId }) => accountProfileId === selectedAccountProfileId,
    )
    return { global: globalUnreadCount, profile: selected?.userUnreadCount || 0 }
  },
)
export const getAllUnreadCount = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfilesUnreadCount, globalUnreadCount }) =>
    accountProfilesUnreadCount.reduce(
      (sum, { userUnreadCount }) => sum + Number(userUnreadCount ?? 0),
      globalUnreadCount,
    ),
)
/** Whether the chat of any profile has unread messages. */
export const getShowNotificationIcon = createDeepEqualSelector(
  [selectProfiles],
  ({ accountProfilesUnreadCount }) =>
    accountProfilesUnreadCount.some(({ userUnreadCount }) => Number(userUnreadCount ?? 0) > 0),
)
