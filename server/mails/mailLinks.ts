import { toAddressKey } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { refuse } from '../base/refusal.ts'
import { createSecret, hashSecret } from '../base/secrets.ts'
import { DAY, now } from '../base/time.ts'
import { settings } from '../settings.ts'
import { type Mail, sendMail } from './mails.ts'

interface Link {
  /** The hash of the token in the link. */
  _id: string
  kind: Mail['kind']
  addressKey: string
  /** The id of the account. In an invitation, the id of the profile. */
  subjectId: string
  expiresAt: number
  /** Whether the user has already set a new password with this link. */
  isUsed?: boolean
}

const links = defineCollection<Link, 'addressKey' | 'subjectId'>({
  name: 'mail_links',
  indexes: [['addressKey', 'subjectId']],
  audience: () => [],
})

/**
 * The path and the lifetime of each kind of link. The address in an
 * invitation is not URL-encoded, because the app does not decode it.
 */
const LINK_KINDS: Record<
  Mail['kind'],
  { path: (token: string, address: string) => string; days: number }
> = {
  verification: { path: (token) => `/verify-email?token=${token}`, days: 1 },
  'new password': { path: (token) => `/reset-password?token=${token}`, days: 1 },
  invitation: {
    path: (token, address) => `/invite-group/token=${token}&email=${address}`,
    days: 5,
  },
}

/** Invalidates links that were sent earlier, for example all invitations of a profile to one address. */
export function revokeLinks(kind: Mail['kind'], address: string, subjectId: string): void {
  for (const link of links.find({ addressKey: toAddressKey(address), subjectId })) {
    if (link.kind === kind) links.remove(link)
  }
}

/**
 * Sends a mail with a link. Earlier links stay valid, because users may have several mails and open any of them.
 */
export function sendLinkByMail(kind: Mail['kind'], address: string, subjectId: string): void {
  const token = createSecret()
  const { path, days } = LINK_KINDS[kind]
  links.put({
    _id: hashSecret(token),
    kind,
    addressKey: toAddressKey(address),
    subjectId,
    expiresAt: now() + days * DAY,
  })
  sendMail({ kind, address, link: settings.appUrl + path(token, address) })
}

/** Returns the link that belongs to a token, even if it has expired. Refuses unknown tokens. */
export function findLink(kind: Mail['kind'], token: string): Link & { isExpired: boolean } {
  const link = links.get(hashSecret(token))
  if (link?.kind !== kind) refuse('Not allowed')
  return { ...link, isExpired: link.expiresAt < now() }
}

/**
 * Uses up a link, so that it works only once. A link for a new password also invalidates all others, and stays in the
 * database, so that the server recognizes a repeated request.
 */
export function redeemLink(kind: Mail['kind'], token: string): Link {
  const { isExpired, ...link } = findLink(kind, token)
  if (isExpired || link.isUsed) refuse('Not allowed')
  if (kind === 'new password') {
    revokeLinks(kind, link.addressKey, link.subjectId)
    links.put({ ...link, isUsed: true })
  } else links.remove(link)
  return link
}
