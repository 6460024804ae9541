import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { deepClone } from '@/core/store/deepClone'
import type {
  AccountProfile,
  MemberState,
  SharedMember,
  UnreadCount,
} from '@/core/types/accountProfile'
import { deepEqual } from '@/core/utils/deepEqual'
import { generateRandomAvatar } from '@/core/utils/generateRandomAvatar'
import { LoggerService } from '@/core/utils/logger'

export interface AccountProfileState {
  /** The value is -1 until a profile is selected, and "" after the last profile was removed. */
  selectedAccountProfileId: string | -1
  /** Profiles on the device come first, then profiles from the server. */
  accountProfiles: AccountProfile[]
  /** Empty unless the selected profile is shared. */
  groupMembers: SharedMember[]
  /** Whether the home screen should open the list of profiles. */
  willShowProfileListModal: boolean
  /**
   * The index of the profile type that a new user has selected. Kept for the case that the screen is opened again.
   */
  currentIndexProfile: number | null
  globalUnreadCount: number
  accountProfilesUnreadCount: UnreadCount[]
}

const initialState: AccountProfileState = {
  selectedAccountProfileId: -1,
  accountProfiles: [],
  groupMembers: [],
  willShowProfileListModal: false,
  currentIndexProfile: null,
  globalUnreadCount: 0,
  accountProfilesUnreadCount: [],
}

/**
 * Members in these states cannot open the profile. Members who left it are not listed, because they can still see its
 * history.
 */
const STATES_WITHOUT_ACCESS: readonly (MemberState | '' | null | undefined)[] = [
  'AccountWiped',
  'Removed',
  'RemovedAccountWiped',
  'Pending',
  'PendingFormer',
  'Declined',
  'DeclinedFormer',
]

/** Whether the user can see a profile. */
function canSeeProfile({ members }: AccountProfile, userId: string): boolean {
  const member = members.find((candidate) => candidate.userId === userId)
  return member !== undefined && !STATES_WITHOUT_ACCESS.includes(member.state)
}

/** Adds the generated avatar that is shown if the profile has no picture. */
export function addDefaultAvatar(profile: AccountProfile): AccountProfile {
  const { avatar: icon, avatarColor: color } = generateRandomAvatar(profile._id)
  return { ...profile, avatarDefault: { icon, color } }
}

const slice = createSlice({
  name: 'accountProfile',
  initialState,
  reducers: {
    /** Ignores an empty list. Every user has a profile, so an empty list means that loading has failed. */
    setAccountProfiles: {
      prepare(profiles: AccountProfile[] | null | undefined) {
        if (!profiles?.length) {
          LoggerService({
            funcName: 'userSlice.setAccountProfiles',
            text: 'AccountProfiles can not found',
          })
        }
        return { payload: deepClone(profiles ?? []).map(addDefaultAvatar) }
      },
      reducer(state, { payload }: PayloadAction<AccountProfile[]>) {
        if (payload.length) state.accountProfiles = payload
      },
    },

    addAccountProfile(
      state,
      { payload }: PayloadAction<{ accountProfiles: AccountProfile[]; userId: string }>,
    ) {
      const { accountProfiles, userId } = payload
      state.accountProfiles.push(
        ...accountProfiles.filter((profile) => canSeeProfile(profile, userId)),
      )
    },

    /** If the selected profile is removed, selects the first remaining profile. */
    removeAccountProfile(state, { payload }: PayloadAction<Pick<AccountProfile, '_id'>[]>) {
      for (const { _id } of payload) {
        const index = state.accountProfiles.findIndex((profile) => profile._id === _id)
        if (index < 0) continue
        state.accountProfiles.splice(index, 1)
        if (state.selectedAccountProfileId === _id) {
          state.selectedAccountProfileId = state.accountProfiles[0]?._id ?? ''
        }
      }
    },

    /** Updates only the given fields. */
    modifyAccountProfile(state, { payload }: PayloadAction<Partial<AccountProfile>>) {
      const stored = state.accountProfiles.find(({ _id }) => _id === payload._id)
      if (stored) Object.assign(stored, payload)
    },

    /** Removes the previous user's profile data before another user or a guest starts. */
    deleteAccountProfiles(state) {
      state.accountProfiles = []
      state.selectedAccountProfileId = -1
      state.groupMembers = []
      state.globalUnreadCount = 0
      state.accountProfilesUnreadCount = []
    },

    /** Replaces the whole profile, including its generated avatar. */
    updateAccountProfileById: {
      prepare(profile: AccountProfile) {
        if (!profile._id) {
          LoggerService({
            funcName: 'userSlice.updateAccountProfileById',
            text: 'AccountProfileId can not found',
          })
        }
        return { payload: deepClone(profile) }
      },
      reducer(state, { payload }: PayloadAction<AccountProfile>) {
        const index = state.accountProfiles.findIndex(
          ({ _id }) => String(_id) === String(payload._id),
        )
        if (index >= 0) state.accountProfiles[index] = payload
      },
    },

    /** Replaces the profile but keeps its generated avatar. */
    updateAccountProfiles(state, { payload }: PayloadAction<AccountProfile>) {
      const index = state.accountProfiles.findIndex(({ _id }) => _id === payload._id)
      const stored = state.accountProfiles[index]
      if (!stored || deepEqual(stored, payload)) return
      state.accountProfiles[index] = { ...payload, avatarDefault: stored.avatarDefault }
    },

    /** Ignores an empty list, because it means that the counts have not been loaded. */
    updateUnreadCountProfiles(state, { payload }: PayloadAction<UnreadCount[]>) {
      if (!payload.length || deepEqual(state.accountProfilesUnreadCount, payload)) return
      state.accountProfilesUnreadCount = payload
    },
    updateUnreadCountGlobal(state, { payload }: PayloadAction<number>) {
      state.globalUnreadCount = payload
    },

    setSelectedAccountProfileId(
      state,
      { payload }: PayloadAction<AccountProfileState['selectedAccountProfileId']>,
    ) {
      state.selectedAccountProfileId = payload
    },
    setWillShowProfileListModal(state, { payload }: PayloadAction<boolean>) {
      state.willShowProfileListModal = payload
    },
    setGroupMembers(state, { payload }: PayloadAction<SharedMember[]>) {
      state.groupMembers = payload
    },
    setCurrentIndexProfile(state, { payload }: PayloadAction<number | null>) {
      state.currentIndexProfile = payload
    },
  },
})

export const {
  setAccountProfiles,
  addAccountProfile,
  removeAccountProfile,
  modifyAccountProfile,
  deleteAccountProfiles,
  updateAccountProfileById,
  updateAccountProfiles,
  updateUnreadCountProfiles,
  updateUnreadCountGlobal,
  setSelectedAccountProfileId,
  setWillShowProfileListModal,
  setGroupMembers,
  setCurrentIndexProfile,
} = slice.actions

export default slice
