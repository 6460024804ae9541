import { SessionOverError } from './SessionOverError'

/** One more try, but never in the name of somebody who has signed in since the first. */
export const retryOnce = (failures: number, error: Error) =>
  failures < 1 && !(error instanceof SessionOverError)
