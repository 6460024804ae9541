/*
 * Turns a profile into the shape that clients receive, with a nickname for each member and a name
 * and exchange rate for each currency. The profile is handed on to `toMemberView`, so that a copy
 * kept for a former member shows the nicknames stored in it, not today's.
 */
import type { Output } from '../base/schemaTypes.ts'
import { getExchangeRate } from '../currencies/exchangeRates.ts'
import type { Member, Profile } from './profile.ts'
import { getVisibleNameAndPicture } from './snapshots.ts'

const CURRENCY_NAMES = new Intl.DisplayNames('en', { type: 'currency' })

export const toMemberView = (member: Member, profile?: Profile) => ({
  userId: member.userId,
  nickname: getVisibleNameAndPicture(profile, member.userId).name,
  state: member.state,
  role: member.role,
  emailAddress: member.emailAddress,
})

/** Converts a profile to the format that GraphQL and the live connection use. */
export function toProfileView(profile: Profile) {
  return {
    ...profile,
    members: profile.members.map((member) => toMemberView(member, profile)),
    currencies: profile.currencies.map(({ code, type }) => ({
      code,
      type,
      name: CURRENCY_NAMES.of(code),
      value: getExchangeRate(code),
    })),
  } satisfies Output<'AccountProfile'>
}
