/**
 * Redirects to a path on the page's own origin, so it takes no scheme.
 */
export function getRedirectUri(): string {
  return `${location.origin}/authorize`
}
