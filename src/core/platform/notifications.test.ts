/*
 * Checks that pressing a notification hands its data to the subscribed listener, wherever the
 * request carries it. The Expo module is mocked, so the test calls the registered handler itself.
 */
import { addNotificationResponseReceivedListener } from 'expo-notifications'
import { subscribeToNotificationPress } from './notifications'

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: () => {} })),
}))
// The handler drops presses unless this returns true.
jest.mock('./wasAppInUse', () => ({ wasAppInUse: () => true }))

it.each([
  [
    'a local notification, or a push message on Android',
    { content: { data: { type: 'tutorial' } }, trigger: null },
  ],
  [
    'a push message on iOS',
    { content: { data: null }, trigger: { type: 'push', payload: { aps: {}, type: 'tutorial' } } },
  ],
])('passes the data of a pressed notification to the listener: %s', (_, request) => {
  const listener = jest.fn()
  subscribeToNotificationPress(listener)
  const press = jest.mocked(addNotificationResponseReceivedListener).mock.lastCall?.[0]
  press?.({ notification: { request } } as never)
  // A partial match, because the iOS payload also brings its `aps` entry along.
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ type: 'tutorial' }))
})
