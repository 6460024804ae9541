/** Resolves to whether a request succeeded. Use it for requests that report their own failures. */
export const hasSucceeded = (request: Promise<unknown>) =>
  request.then(
    () => true,
    () => false,
  )
