import { configureCustomStore } from './configureCustomStore'
import { getAllUnreadCount, getUnreadCountByProfile } from './selectors/accountProfile'
import { getUserInfo } from './selectors/user'
import { setSelectedAccountProfileId, updateUnreadCountGlobal } from './slices/accountProfile'
import { setCurrentUserId, updateUserInfo } from './slices/user'

test('equal data are the same object, whatever else has changed', () => {
  const store = configureCustomStore()
  const record = () => ({ _id: 'an', profile: { name: 'An' } })
  store.dispatch(updateUserInfo(record()))
  const before = getUserInfo(store.getState())

  store.dispatch(updateUserInfo(record()))
  store.dispatch(setCurrentUserId('an'))
  expect(getUserInfo(store.getState())).toBe(before)
})

test('unread messages count for the chat’s tabs once the profiles’ counts are known', () => {
  const store = configureCustomStore()
  store.dispatch(updateUnreadCountGlobal(5))
  store.dispatch(setSelectedAccountProfileId('a'))
  expect(getUnreadCountByProfile(store.getState())).toEqual({ global: 0, profile: 0 })
  expect(getAllUnreadCount(store.getState())).toBe(5)
})
