/** A bill was divided that is another one by now. */
export class StaleSplitError extends Error {
  override name = 'StaleSplitError'
}
