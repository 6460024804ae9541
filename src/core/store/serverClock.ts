import { setClockDifference } from './slices/app'
import { store } from './store'

/** Returns the present time by the server's clock. The device's own clock may be hours off. */
export const serverTime = () => Date.now() + store.getState().app.clockDifference

/**
 * Corrects the difference between the clocks after an answer. The server wrote its time after the request was sent and
 * before now, which leaves a small range: a difference within it stays, any other one moves to the nearer end. So
 * `serverTime` is never earlier than an answer that the device has seen, and a later press has a later time.
 */
export function noteServerTime(time: number, sentAt: number) {
  const known = store.getState().app.clockDifference
  const difference = Math.min(Math.max(known, time - Date.now()), time - sentAt)
  if (difference !== known) store.dispatch(setClockDifference(difference))
}
