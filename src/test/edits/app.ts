/*
 * Lets a simulated device drive the real app: it passes on the functions that the app's screens
 * use and adds a few helpers that save or read data. Loading the module already connects the
 * server time to the app's clock and changes the defaults of the query client. The device must
 * then wait for `start`, which supplies the token and the user id for later requests.
 */
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { queryClient } from '@/core/server/queryClient'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateServerClock } from '@/core/store/serverClock'
import { setAccessToken } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import type { BudgetJar } from '@/core/types/jar'
import { BUDGET_JARS_BY_ACCOUNT_PROFILE_ID } from '@/data/jar/documents'
import { DASHBOARD_EDIT_QUICK_PINS, GET_PIN_PAGES } from '@/data/pinPage/documents'
import { toVisiblePinnedPages } from '@/data/pinPage/serverPin'

// What a simulated device can do. Each run of each device loads its own copy of this module and of the whole app.

export { removePremiumProfile, updateAccountProfile } from '@/data/accountProfile/profileOnServer'
export { updateServerJars } from '@/data/jar/updateServerJars'
export { editNotificationSettings } from '@/data/notification/editNotificationSettings'
export { requestNotificationSettings } from '@/data/notification/requestNotificationSettings'
export { removeServerPin } from '@/data/pinPage/removeServerPin'
export { updateServerPin } from '@/data/pinPage/updateServerPin'
export { pickDifferentFields } from '@/data/shared/pickDifferentFields'
export { getPendingFields } from '@/data/shared/sendEdit'
export { requestDeletion } from '@/data/transaction/requestDeletion'
export { requestTransaction } from '@/data/transaction/requestTransaction'
export { updateServerTransaction } from '@/data/transaction/updateServerTransaction'
export { getUserProfile } from '@/data/user/getUserProfile'
export { updateCurrentUser } from '@/data/user/updateCurrentUser'
export { hasChangesToSave, toTransactionEdit } from '@/feature/TransactionCRUD/transactionDraft'

client.onServerTime = updateServerClock

// Retry without a delay, and set no timers that would outlive the test.
const { queries, mutations } = queryClient.getDefaultOptions()
const options = { gcTime: Number.POSITIVE_INFINITY, retryDelay: 0 }
// The app's own defaults are spread in first because this call replaces the earlier defaults
// instead of merging with them.
queryClient.setDefaultOptions({
  queries: { ...queries, ...options },
  mutations: { ...mutations, ...options },
})

/** Starts the app for a user who is already signed in. */
export async function start(userId: string, token: string) {
  // The stored state has to be back before the token is set, or a restore that ends later could
  // put an older state over it.
  await persistor.restored
  store.dispatch(setAccessToken(token))
  meteorCore.getUser = async () => userId
  client.setHeader('authorization', token)
}

/**
 * A restarted device loads fresh modules, so only state that has reached the storage can come
 * back.
 */
export const save = () => persistor.flush()

export const getUser = () => getUserInfo(store.getState())

export async function requestJars(accountProfileId: string) {
  const answer = await client.request(BUDGET_JARS_BY_ACCOUNT_PROFILE_ID, { accountProfileId })
  return castToRecord<BudgetJar[]>(answer.budgetJarsByAcctProfile ?? [])
}

export const requestPins = async (accountProfileId: string) =>
  toVisiblePinnedPages((await client.request(GET_PIN_PAGES, { accountProfileId })).getPinpages)

/**
 * The result is undefined if the answer has no page or no pins, and a null pin becomes an
 * undefined id, so callers must allow for both.
 */
export async function requestQuickPinIds(accountProfileId: string) {
  const answer = await client.request(DASHBOARD_EDIT_QUICK_PINS, { accountProfileId })
  return answer.homePagePinPages?.quickPins?.map((pin) => pin?._id)
}
