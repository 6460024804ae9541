import { setClockDifference } from './slices/app'
import { store } from './store'

/** Returns the current time by the server's clock, because the device's own clock may be hours off. */
export const getServerTime = () => Date.now() + store.getState().app.clockDifference

/**
 * Updates the difference between the server's and the device's clock after a response. The server read its clock
 * between `sentAt` and now, so the difference lies within a range. A stored difference outside this range is replaced
 * with the nearest value inside it. As a result, `getServerTime` never returns an earlier time than the latest
 * response.
 */
export function updateServerClock(serverTime: number, sentAt: number) {
  const previous = store.getState().app.clockDifference
  const difference = Math.min(Math.max(previous, serverTime - Date.now()), serverTime - sentAt)
  if (difference !== previous) store.dispatch(setClockDifference(difference))
}
