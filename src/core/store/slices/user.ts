import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { plainCopy } from '@/core/store/plainCopy'
import type { SocialType, SyncTrialUser, UnsentChange, UserInfo } from '@/core/types/user'
import { takeOverRequests } from './outbox'

export interface UserState {
  userInfo: UserInfo | null
  /** The login token of the account; the guest's own id for the guest. */
  accessToken: string | null
  isTrialUserSignup: { addProfile: boolean; upgrade: boolean }
  /** The account whose profiles the app lists, also after its sign-out; none when they are a guest's. */
  currentUserId: string
  syncTrialUser?: SyncTrialUser | null
  /** The account that the guest has signed up for. No older one gets the guest's records meanwhile. */
  guestsAccountId?: string | null
  /** What earlier releases have not sent, by the accounts' ids. `findEarlierRequests` makes pending edits of it. */
  unsent?: Record<string, UnsentChange>
  /** How the account signed in; nothing after a sign-in by e-mail. */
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
    },
    setAccessToken(state, { payload }: PayloadAction<string>) {
      state.accessToken = payload
    },
    updateUserInfo: {
      prepare: (userInfo: UserInfo) => ({ payload: plainCopy(userInfo) }),
      reducer(state, { payload }: PayloadAction<UserInfo>) {
        state.userInfo = payload
      },
    },
    setSocialType(state, { payload }: PayloadAction<SocialType | undefined>) {
      state.socialType = payload
    },
    /** The store also ends the login of the server connection when it sees this. */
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
    builder.addCase(takeOverRequests, (state) => {
      delete state.unsent
    }),
})

export const {
  setSyncTrailUser,
  setGuestsAccountId,
  setAccessToken,
  updateUserInfo,
  setSocialType,
  signOut,
  setIsTrialUserSignup,
  setCurrentUserId,
} = slice.actions

export default slice
