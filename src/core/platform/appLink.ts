/** A link from one of our emails that opened the app. */
export interface AppLink {
  /**
   * Such as "/verify-email". Links of invitations can also contain the params:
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
 * Reads the token and email address from the query of a link. Links of invitations can have them in the last
 * part of the path instead, where they are not URL-decoded.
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
    // In `scheme://verify-email`, the first part of the path is parsed as the host.
    return createAppLink(host ? `/${host}${path}` : path, query)
  }
  const isOurs = domain !== '' && host.toLowerCase() === domain.toLowerCase()
  return protocol.toLowerCase() === 'https' && isOurs ? createAppLink(path, query) : null
}
