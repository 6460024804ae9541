/** A bill or an income was divided that is another one by now. */
export class StaleSplitError extends Error {
  override name = 'StaleSplitError'
}
