/**
 * Uses the origin that serves the page, so it needs no scheme.
 */
export function getReturnAddress(): string {
  return `${location.origin}/authorize`
}
