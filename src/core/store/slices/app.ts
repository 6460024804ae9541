import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit'
import type { ReminderRequest } from '@/core/types/notification'

/** What belongs to the device and outlives a session. */
interface AppState {
  /** The chat listens itself; otherwise it opens the platform's speech dialog. */
  isNormalMic: boolean
  /** The voice tutorial was neither finished nor skipped yet. */
  isFirstTimeUsingApp: boolean
  deviceToken: string
  showTutorialSwitchProfile: boolean
  /** How each person is reminded here, by their ids. Who is not has no entry. */
  reminders: Record<string, ReminderRequest>
  /** Whose choice the device follows. */
  remindedId: string
  /** Milliseconds to add to the device's clock to get the server's time. */
  clockDifference: number
}

const initialState: AppState = {
  isNormalMic: true,
  isFirstTimeUsingApp: true,
  deviceToken: '',
  showTutorialSwitchProfile: true,
  reminders: {},
  remindedId: '',
  clockDifference: 0,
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
    setClockDifference(state, { payload }: PayloadAction<number>) {
      state.clockDifference = payload
    },
    noteReminder(state, { payload }: PayloadAction<{ userId: string; request?: ReminderRequest }>) {
      const { userId, request } = payload
      if (request) state.reminders[userId] = request as Draft<ReminderRequest>
      else delete state.reminders[userId]
      state.remindedId = userId
    },
    /** One that the account has here already stays. */
    handOverReminder(state, { payload }: PayloadAction<{ from: string; to: string }>) {
      const { from, to } = payload
      const { [from]: handedOver, ...others } = state.reminders
      if (!handedOver) return
      state.reminders = { [to]: handedOver, ...others }
      state.remindedId = from
    },
  },
})

export const {
  updateSelectedMicro,
  setIsFirstTimeUsingApp,
  setDeviceToken,
  setShowTutorialSwitchProfile,
  setClockDifference,
  noteReminder,
  handOverReminder,
} = slice.actions

export default slice
