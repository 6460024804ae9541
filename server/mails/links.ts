import { toAddressKey } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import { refuse } from '../base/refusal.ts'
import { fingerprint, newSecret } from '../base/secrets.ts'
import { DAY, now } from '../base/time.ts'
import { settings } from '../settings.ts'
import { type Mail, sendMail } from './mails.ts'

interface Link {
  /** The fingerprint of the token inside the link. */
  _id: string
  kind: Mail['kind']
  addressKey: string
  /** What the link is about: an account, or the profile of an invitation. */
  subjectId: string
  expiresAt: number
}

const links = defineCollection<Link, 'addressKey' | 'subjectId'>({
  name: 'mail_links',
  indexes: [['addressKey', 'subjectId']],
  audience: () => [],
})

/** The app reads an invitation from the last part of the path and decodes nothing in it. */
const KINDS: Record<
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

/** Makes earlier links of the kind useless. */
export function endLinks(kind: Mail['kind'], address: string, subjectId: string): void {
  for (const link of links.find({ addressKey: toAddressKey(address), subjectId })) {
    if (link.kind === kind) links.remove(link)
  }
}

/**
 * Mails a link that can be used once. Only the latest one leads to a new password. Mails of verification
 * come at every sign-in and look alike, and several members may invite the same person: any of those does.
 */
export function mailLink(kind: Mail['kind'], address: string, subjectId: string): void {
  if (kind === 'new password') endLinks(kind, address, subjectId)
  const token = newSecret()
  const { path, days } = KINDS[kind]
  links.put({
    _id: fingerprint(token),
    kind,
    addressKey: toAddressKey(address),
    subjectId,
    expiresAt: now() + days * DAY,
  })
  sendMail({ kind, address, link: settings.appUrl + path(token, address) })
}

/** Finds the link of a token without using it up. */
export function findLink(kind: Mail['kind'], token: string): Link & { isExpired: boolean } {
  const link = links.get(fingerprint(token))
  if (link?.kind !== kind) refuse('Not allowed')
  return { ...link, isExpired: link.expiresAt < now() }
}

/** Takes the token of a link; whoever calls this in a request that fails has not used it up. */
export function redeemLink(kind: Mail['kind'], token: string): Link {
  const { isExpired, ...link } = findLink(kind, token)
  if (isExpired) refuse('Not allowed')
  links.remove(link)
  return link
}
