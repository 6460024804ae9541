import { setClockDifference } from './slices/app'
import { store } from './store'

/** Returns the current time by the server's clock. The device's own clock may be hours off. */
export const getServerTime = () => Date.now() + store.getState().app.clockDifference

/**
 * Updates the stored clock difference after a response. The server read its `time` between `sentAt` and now, which
 * limits the possible differences. If the stored one is not possible, the nearest possible one replaces it. This way,
 * `getServerTime` never returns an earlier time than the latest response.
 */
export function updateServerClock(time: number, sentAt: number) {
  const previous = store.getState().app.clockDifference
  const difference = Math.min(Math.max(previous, time - Date.now()), time - sentAt)
  if (difference !== previous) store.dispatch(setClockDifference(difference))
}
