/*
 * Reads account data from the `user` slice. The selectors return stored fields, except the last
 * one, which reads `upgrade` inside `isTrialUserSignup`.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectUser = (state: RootState) => state.user

export const getUserInfo = createDeepEqualSelector([selectUser], (user) => user.userInfo)
/**
 * Like `syncTrialUser`, this is saved in protected storage, apart from the slice's other fields.
 */
export const getAccessToken = createDeepEqualSelector([selectUser], (user) => user.accessToken)
export const getSocialType = createDeepEqualSelector([selectUser], (user) => user.socialType)
export const getSyncTrialUser = createDeepEqualSelector([selectUser], (user) => user.syncTrialUser)
export const getCurrentUserId = createDeepEqualSelector([selectUser], (user) => user.currentUserId)
/** @toCome */
export const getIsTrialSignupUpgrade = createDeepEqualSelector(
  [selectUser],
  (user) => user.isTrialUserSignup.upgrade,
)
