import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { plainCopy } from '@/core/store/plainCopy'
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
  /** -1 until one is selected; "" when the last profile was removed. */
  selectedAccountProfileId: string | -1
  /** Those of the device first, then those of the server. */
  accountProfiles: AccountProfile[]
  /** The members of the selected profile, while it is a shared one. */
  groupMembers: SharedMember[]
  /** The home screen is asked to open the profile chooser. */
  willShowProfileListModal: boolean
  /** The card that was open when the user went to choose a profile type. */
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

/** Someone who left or was removed as a former member still reads the profile's past. */
const SHUT_OUT: readonly (MemberState | '' | null | undefined)[] = [
  'AccountWiped',
  'Removed',
  'RemovedAccountWiped',
  'Pending',
  'PendingFormer',
  'Declined',
  'DeclinedFormer',
]

/** Whether a profile that appears on the server comes into this user's list. */
function isProfileListed({ members }: AccountProfile, userId: string): boolean {
  const member = members.find((candidate) => candidate.userId === userId)
  return member !== undefined && !SHUT_OUT.includes(member.state)
}

/** What stands for a profile without a picture: the one it has, otherwise any. */
export function withAvatar(profile: AccountProfile): AccountProfile {
  const avatarDefault = profile.avatarDefault ?? {
    icon: generateRandomAvatar().avatar,
    color: generateRandomAvatar().avatarColor,
  }
  return { ...profile, avatarDefault }
}

/** The one of the device, wherever it stands: a new profile comes in front of all others. */
const firstProfile = ({ accountProfiles }: AccountProfileState) =>
  accountProfiles.find(({ profileType }) => profileType === 'PERSONAL') ?? accountProfiles[0]

const slice = createSlice({
  name: 'accountProfile',
  initialState,
  reducers: {
    /** An empty list is a failed load, never a user without profiles. */
    setAccountProfiles: {
      prepare(profiles: AccountProfile[] | null | undefined) {
        if (!profiles?.length) {
          LoggerService({
            funcName: 'userSlice.setAccountProfiles',
            text: 'AccountProfiles can not found',
          })
        }
        return { payload: plainCopy(profiles ?? []).map(withAvatar) }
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
        ...accountProfiles.filter((profile) => isProfileListed(profile, userId)),
      )
    },

    removeAccountProfile(state, { payload }: PayloadAction<Pick<AccountProfile, '_id'>[]>) {
      for (const { _id } of payload) {
        const index = state.accountProfiles.findIndex((profile) => profile._id === _id)
        if (index < 0) continue
        state.accountProfiles.splice(index, 1)
        if (state.selectedAccountProfileId === _id) {
          state.selectedAccountProfileId = firstProfile(state)?._id ?? ''
        }
      }
    },

    /** Changes the given fields only. */
    modifyAccountProfile(state, { payload }: PayloadAction<Partial<AccountProfile>>) {
      const stored = state.accountProfiles.find(({ _id }) => _id === payload._id)
      if (stored) Object.assign(stored, payload)
    },

    /** Forgets everything of the account that was here: another one, or the guest, begins. */
    deleteAccountProfiles(state) {
      state.accountProfiles = []
      state.selectedAccountProfileId = -1
      state.groupMembers = []
      state.globalUnreadCount = 0
      state.accountProfilesUnreadCount = []
    },

    /** Puts the record in the place of the stored one, as it is. */
    updateAccountProfileById: {
      prepare(profile: AccountProfile) {
        if (!profile._id) {
          LoggerService({
            funcName: 'userSlice.updateAccountProfileById',
            text: 'AccountProfileId can not found',
          })
        }
        return { payload: plainCopy(profile) }
      },
      reducer(state, { payload }: PayloadAction<AccountProfile>) {
        const index = state.accountProfiles.findIndex(
          ({ _id }) => String(_id) === String(payload._id),
        )
        if (index >= 0) state.accountProfiles[index] = payload
      },
    },

    /** Like `updateAccountProfileById`, but the profile keeps its generated avatar. */
    updateAccountProfiles(state, { payload }: PayloadAction<AccountProfile>) {
      const index = state.accountProfiles.findIndex(({ _id }) => _id === payload._id)
      const stored = state.accountProfiles[index]
      if (!stored || deepEqual(stored, payload)) return
      state.accountProfiles[index] = { ...payload, avatarDefault: stored.avatarDefault }
    },

    /** An empty list says that the counts are not known yet, not that all was read. */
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
