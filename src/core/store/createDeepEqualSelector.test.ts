/*
 * Checks selectors against a real store: an equal result keeps its identity, and unread counts
 * stay at zero for the chat tabs until they are known by profile.
 */
import { configureCustomStore } from './configureCustomStore'
import { getAllUnreadCount, getUnreadCountByProfile } from './selectors/accountProfile'
import { getUserInfo } from './selectors/user'
import { setSelectedAccountProfileId, updateUnreadCountGlobal } from './slices/accountProfile'
import { setCurrentUserId, updateUserInfo } from './slices/user'

test('returns the same object as long as the data is equal', () => {
  const store = configureCustomStore()
  // Each call makes a new object, so only a deep comparison can find the two records equal.
  const record = () => ({ _id: 'an', profile: { name: 'An' } })
  store.dispatch(updateUserInfo(record()))
  const before = getUserInfo(store.getState())

  store.dispatch(updateUserInfo(record()))
  store.dispatch(setCurrentUserId('an'))
  expect(getUserInfo(store.getState())).toBe(before)
})

test('the chat tabs show no unread messages until the counts of the profiles are loaded', () => {
  const store = configureCustomStore()
  store.dispatch(updateUnreadCountGlobal(5))
  store.dispatch(setSelectedAccountProfileId('a'))
  // The global count of 5 does not reach the tabs yet, while the total already shows it.
  expect(getUnreadCountByProfile(store.getState())).toEqual({ global: 0, profile: 0 })
  expect(getAllUnreadCount(store.getState())).toBe(5)
})
