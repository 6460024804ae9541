import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit'
import type { ReminderRequest } from '@/core/types/notification'

/** Settings of the device. They are kept when the user signs out. */
interface AppState {
  /** Whether the chat uses its own voice recorder instead of the platform's speech dialog. */
  isNormalMic: boolean
  /** Whether the user has not seen the voice tutorial yet. */
  isFirstTimeUsingApp: boolean
  deviceToken: string
  showTutorialSwitchProfile: boolean
  /** Reminders that are set on this device, by user id. */
  reminders: Record<string, ReminderRequest>
  /** The id of the user whose reminder is active on this device. */
  remindedId: string
  /** The server's time minus the device's time, in milliseconds. */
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
    setReminder(state, { payload }: PayloadAction<{ userId: string; request?: ReminderRequest }>) {
      const { userId, request } = payload
      if (request) state.reminders[userId] = request as Draft<ReminderRequest>
      else delete state.reminders[userId]
      state.remindedId = userId
    },
    /** Moves a reminder to another user, unless that user already has one. */
    moveReminder(state, { payload }: PayloadAction<{ from: string; to: string }>) {
      const { from, to } = payload
      const { [from]: reminder, ...others } = state.reminders
      if (!reminder) return
      state.reminders = { [to]: reminder, ...others }
      // The device still shows the reminder of the user `from`, until `useRescheduleReminderForNewUser` replaces it.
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
  setReminder,
  moveReminder,
} = slice.actions

export default slice
