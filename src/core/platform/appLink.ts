/** A link of our mails that opened the app. */
export interface AppLink {
  /** Such as "/verify-email" or "/invite-group/token=...&email=...", as it was written. */
  path: string
  /** The link's parameter `token`, "" without one. */
  token: string
}

/** The app's own scheme, as `app.config.ts` registers it. */
export const APP_SCHEME = 'taviro'

const ADDRESS = /^([a-z][a-z\d+.-]*):\/\/([^/?#]*)([^?#]*)\??([^#]*)/i

/** Reads an address of the app's own scheme or of its link domain; any other is none of ours. */
export function readAppLink(address: string, scheme: string, domain: string): AppLink | null {
  const [, protocol = '', host = '', path = '', query] = ADDRESS.exec(address) ?? []
  const token = new URLSearchParams(query).get('token') ?? ''
  if (protocol.toLowerCase() === scheme) {
    // The first word of `scheme://verify-email` stands where a web address has its host.
    return { path: host ? `/${host}${path}` : path, token }
  }
  const isOurs = domain !== '' && host.toLowerCase() === domain.toLowerCase()
  return protocol.toLowerCase() === 'https' && isOurs ? { path, token } : null
}
