import { RequestTimeoutError } from './RequestTimeoutError'
import { SessionEndedError } from './SessionEndedError'

/**
 * The `retry` option of queries and mutations that may be retried once. Does not retry after the user has
 * signed out, or after a timeout, because the server may have processed the request.
 */
export const shouldRetryOnce = (failureCount: number, error: Error) =>
  failureCount < 1 && !(error instanceof SessionEndedError || error instanceof RequestTimeoutError)
