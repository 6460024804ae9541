import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { deepClone } from '@/core/store/deepClone'
import type { SocialType, SyncTrialUser, UnsentChange, UserInfo } from '@/core/types/user'
import { replaceLegacyRequests } from './outbox'

export interface UserState {
  userInfo: UserInfo | null
  /** The login token of the account. For a guest, it is the guest's user id. */
  accessToken: string | null
  isTrialUserSignup: { addProfile: boolean; upgrade: boolean }
  /** The id of the user whose profiles are in the store. It is kept after signing out. Empty for a guest. */
  currentUserId: string
  syncTrialUser?: SyncTrialUser | null
  /**
   * The id of the account that the guest has just created. Only this account may take over the guest's records.
   */
  guestsAccountId?: string | null
  /** The ids of existing accounts whose users declined to take over the guest's records. */
  accountsWithoutGuestRecords?: string[]
  /**
   * Whether a guest has opened the sign-up screen. The guest can go back and continue until somebody signs in or up.
   */
  isGuestSigningUp?: boolean
  /**
   * Edits that earlier releases saved before sending them, by user id. `convertLegacyRequests` converts them to
   * pending edits.
   */
  unsent?: Record<string, UnsentChange>
  /** The provider with which the user signed in. Undefined after signing in with an email address. */
  socialType?: SocialType
}

const initialState: UserState = {
  userInfo: null,
  accessToken: null,
  isTrialUserSignup: { addProfile: false, upgrade: false },
  currentUserId: '',
}

const slice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setSyncTrailUser(state, { payload }: PayloadAction<SyncTrialUser | null>) {
      state.syncTrialUser = payload
    },
    setGuestsAccountId(state, { payload }: PayloadAction<string | null>) {
      state.guestsAccountId = payload
      delete state.accountsWithoutGuestRecords
    },
    leaveRecordsToGuest(state, { payload }: PayloadAction<string>) {
      state.accountsWithoutGuestRecords = [...(state.accountsWithoutGuestRecords ?? []), payload]
    },
    startGuestSignUp(state) {
      state.isGuestSigningUp = true
    },
    setAccessToken(state, { payload }: PayloadAction<string>) {
      state.accessToken = payload
      delete state.isGuestSigningUp
    },
    updateUserInfo: {
      prepare: (userInfo: UserInfo) => ({ payload: deepClone(userInfo) }),
      reducer(state, { payload }: PayloadAction<UserInfo>) {
        state.userInfo = payload
      },
    },
    setSocialType(state, { payload }: PayloadAction<SocialType | undefined>) {
      state.socialType = payload
    },
    /** Removes the session from the device. `configureCustomStore` then also signs out of the server. */
    signOut(state) {
      state.userInfo = null
      state.accessToken = null
      state.syncTrialUser = null
      delete state.socialType
    },
    setIsTrialUserSignup(state, { payload }: PayloadAction<UserState['isTrialUserSignup']>) {
      state.isTrialUserSignup = payload
    },
    setCurrentUserId(state, { payload }: PayloadAction<string>) {
      state.currentUserId = payload
    },
  },
  extraReducers: (builder) =>
    builder.addCase(replaceLegacyRequests, (state) => {
      delete state.unsent
    }),
})

export const {
  setSyncTrailUser,
  setGuestsAccountId,
  leaveRecordsToGuest,
  startGuestSignUp,
  setAccessToken,
  updateUserInfo,
  setSocialType,
  signOut,
  setIsTrialUserSignup,
  setCurrentUserId,
} = slice.actions

export default slice
