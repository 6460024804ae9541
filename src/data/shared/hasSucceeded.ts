/** Resolves to whether a request succeeded, and ignores its error. Use it for requests that report their own errors. */
export const hasSucceeded = (request: Promise<unknown>) =>
  request.then(
    () => true,
    () => false,
  )
