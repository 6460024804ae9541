import { setClockDifference } from './slices/app'
import { store } from './store'

/** Returns the current time by the server's clock. The device's own clock may be hours off. */
export const getServerTime = () => Date.now() + store.getState().app.clockDifference

/**
 * Updates the difference between the two clocks when the server has answered. The server read its clock between `sentAt`
 * and now, so the difference must be in that range. If the stored difference is not, it moves to the nearer end. This way,
 * `getServerTime` never returns an earlier time than the server's latest answer.
 */
export function updateServerClock(time: number, sentAt: number) {
  const previous = store.getState().app.clockDifference
  const difference = Math.min(Math.max(previous, time - Date.now()), time - sentAt)
  if (difference !== previous) store.dispatch(setClockDifference(difference))
}
