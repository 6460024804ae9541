import { SessionOverError } from './SessionOverError'
import { TimeOutError } from './TimeOutError'

/**
 * One more try after a failure that came soon. It never runs in the name of somebody who has signed in
 * since, and nothing is done a second time, or put back, long after it was asked for.
 */
export const retryOnce = (failures: number, error: Error) =>
  failures < 1 && !(error instanceof SessionOverError || error instanceof TimeOutError)
