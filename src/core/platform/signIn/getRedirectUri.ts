import { APP_SCHEME } from '@/core/platform/appLink'

/** Returns the URL to which a provider's sign-in page redirects. */
export function getRedirectUri(scheme = APP_SCHEME): string {
  return `${scheme}://authorize`
}
