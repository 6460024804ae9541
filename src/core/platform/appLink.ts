/** A link in an email that opens the app. */
export interface AppLink {
  /**
   * The path, such as "/verify-email". The path of an invitation can also contain the token and address:
   * "/invite-group/token=...&email=...".
   */
  path: string
  /** Proves that the user received the email. Empty if the link has no token. */
  token: string
  /** The address of the invited user. Empty in other links. */
  email: string
}

/** The URL scheme that `app.config.ts` registers for the app. */
export const APP_SCHEME = 'taviro'

const URL_PATTERN = /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)\??([^#]*)/i

/**
 * Creates an `AppLink` from the path and query of a URL. In some invitations, the token and email address are
 * in the last part of the path instead of the query.
 */
export function createAppLink(path: string, query = ''): AppLink {
  // URLSearchParams would decode "+" as a space, but it is a valid character in email addresses.
  const params = new URLSearchParams(query.replaceAll('+', '%2B'))
  const lastPart = path.slice(path.lastIndexOf('/') + 1)
  const read = (name: string) =>
    params.get(name) ?? lastPart.split(`${name}=`)[1]?.split('&')[0] ?? ''
  return { path, token: read('token'), email: read('email') }
}

/** Parses a link with the app's scheme or link domain. Returns null for any other URL. */
export function parseAppLink(address: string, scheme: string, domain: string): AppLink | null {
  const [, protocol = '', host = '', path = '', query] = URL_PATTERN.exec(address) ?? []
  if (protocol.toLowerCase() === scheme) {
    // In `taviro://verify-email`, the pattern finds "verify-email" as the host, but it belongs to the path.
    return createAppLink(host ? `/${host}${path}` : path, query)
  }
  const isOurs = domain !== '' && host.toLowerCase() === domain.toLowerCase()
  return protocol.toLowerCase() === 'https' && isOurs ? createAppLink(path, query) : null
}
