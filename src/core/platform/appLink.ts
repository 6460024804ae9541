/** A link of our mails that opened the app. */
export interface AppLink {
  /** Such as "/verify-email"; an invitation's may go on with "/token=...&email=...". */
  path: string
  /** What the link proves, "" without it. */
  token: string
  /** Who was invited, "" in a link of another kind. */
  email: string
}

/** The app's own scheme, as `app.config.ts` registers it. */
export const APP_SCHEME = 'taviro'

const ADDRESS = /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)\??([^#]*)/i

/**
 * Reads what a link says, which stands behind its "?" or, in an invitation, in the last part of its
 * path. There it is taken as it is written.
 */
export function toAppLink(path: string, query = ''): AppLink {
  // A plus is a part of many addresses, and never a blank.
  const params = new URLSearchParams(query.replaceAll('+', '%2B'))
  const lastPart = path.slice(path.lastIndexOf('/') + 1)
  const read = (name: string) =>
    params.get(name) ?? lastPart.split(`${name}=`)[1]?.split('&')[0] ?? ''
  return { path, token: read('token'), email: read('email') }
}

/** Reads an address of the app's own scheme or of its link domain; any other is none of ours. */
export function readAppLink(address: string, scheme: string, domain: string): AppLink | null {
  const [, protocol = '', host = '', path = '', query] = ADDRESS.exec(address) ?? []
  if (protocol.toLowerCase() === scheme) {
    // The first word of `scheme://verify-email` stands where a web address has its host.
    return toAppLink(host ? `/${host}${path}` : path, query)
  }
  const isOurs = domain !== '' && host.toLowerCase() === domain.toLowerCase()
  return protocol.toLowerCase() === 'https' && isOurs ? toAppLink(path, query) : null
}
