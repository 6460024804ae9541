import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What belongs to the device and outlives a session. */
interface AppState {
  /** The chat listens itself; otherwise it opens the platform's speech dialog. */
  isNormalMic: boolean
  /** The voice tutorial was neither finished nor skipped yet. */
  isFirstTimeUsingApp: boolean
  deviceToken: string
  showTutorialSwitchProfile: boolean
}

const initialState: AppState = {
  isNormalMic: true,
  isFirstTimeUsingApp: true,
  deviceToken: '',
  showTutorialSwitchProfile: true,
}

const slice = createSlice({
  name: 'init',
  initialState,
  reducers: {
    updateSelectedMicro(state, { payload }: PayloadAction<boolean>) {
      state.isNormalMic = payload
    },
    setIsFirstTimeUsingApp(state, { payload }: PayloadAction<boolean>) {
      state.isFirstTimeUsingApp = payload
    },
    setDeviceToken(state, { payload }: PayloadAction<string>) {
      state.deviceToken = payload
    },
    setShowTutorialSwitchProfile(state, { payload }: PayloadAction<boolean>) {
      state.showTutorialSwitchProfile = payload
    },
  },
})

export const {
  updateSelectedMicro,
  setIsFirstTimeUsingApp,
  setDeviceToken,
  setShowTutorialSwitchProfile,
} = slice.actions

export default slice
