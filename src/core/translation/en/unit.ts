/**
 * Lowercase words for large numbers, from a thousand to a trillion.
 */
export const unit = {
  thousand: 'thousand',
  million: 'million',
  billion: 'billion',
  trillion: 'trillion',
}
