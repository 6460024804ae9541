/** Whether a request has succeeded, for one that reports its failure itself. */
export const hasWorked = (request: Promise<unknown>) =>
  request.then(
    () => true,
    () => false,
  )
