import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

export const selectAppState = (state: RootState) => state.app

export const getMicroOnChat = createDeepEqualSelector([selectAppState], (app) => app.isNormalMic)
export const getIsFirstTimeUsingApp = createDeepEqualSelector(
  [selectAppState],
  (app) => app.isFirstTimeUsingApp,
)
export const getDeviceToken = createDeepEqualSelector([selectAppState], (app) => app.deviceToken)
export const getShowTutorialSwitchProfile = createDeepEqualSelector(
  [selectAppState],
  (app) => app.showTutorialSwitchProfile,
)
export const selectLanguageState = createDeepEqualSelector([selectAppState], (app) => app.lang)
