import { RequestTimeoutError } from './RequestTimeoutError'
import { SessionEndedError } from './SessionEndedError'

/**
 * Allows one retry, as the `retry` option of a query or mutation. Does not retry after another user has signed
 * in, or after a timeout, because the server may have processed the request.
 */
export const shouldRetryOnce = (failureCount: number, error: Error) =>
  failureCount < 1 && !(error instanceof SessionEndedError || error instanceof RequestTimeoutError)
