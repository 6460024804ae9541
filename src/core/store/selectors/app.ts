/*
 * Reads single fields of the `app` slice for the rest of the app, with `selectApp` as the shared
 * input.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectApp = (state: RootState) => state.app

/**
 * The slice calls this value `isNormalMic`, so search for that name too.
 */
export const getMicroOnChat = createDeepEqualSelector([selectApp], (app) => app.isNormalMic)
export const getIsFirstTimeUsingApp = createDeepEqualSelector(
  [selectApp],
  (app) => app.isFirstTimeUsingApp,
)
export const getDeviceToken = createDeepEqualSelector([selectApp], (app) => app.deviceToken)
/** @toCome */
export const getShowTutorialSwitchProfile = createDeepEqualSelector(
  [selectApp],
  (app) => app.showTutorialSwitchProfile,
)
