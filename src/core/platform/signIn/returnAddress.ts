import { APP_SCHEME } from '@/core/platform/appLink'

/** Where a provider's sign-in page sends its answer. */
export function getReturnAddress(scheme = APP_SCHEME): string {
  return `${scheme}://authorize`
}
