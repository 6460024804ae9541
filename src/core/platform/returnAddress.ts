/** The app's own scheme, as `app.config.ts` registers it. */
export const APP_SCHEME = 'taviro'

/** Where a provider's sign-in page sends its answer. */
export function getReturnAddress(scheme = APP_SCHEME): string {
  return `${scheme}://authorize`
}
