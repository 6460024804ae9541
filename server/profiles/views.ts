/*
 * Turns a profile into the fields that the app receives. `toProfile` maps the members through
 * `toMember` and hands over the profile, which `personIn` needs to pick the nickname. Currencies
 * get their English name and current rate here, as the profile's own entries supply only code and
 * type.
 */
import type { Output } from '../base/schemaTypes.ts'
import { rateOf } from '../currencies/rates.ts'
import { personIn } from './past.ts'
import type { Member, Profile } from './profile.ts'

const CURRENCY_NAMES = new Intl.DisplayNames('en', { type: 'currency' })

export const toMember = (member: Member, profile?: Profile) => ({
  userId: member.userId,
  nickname: personIn(profile, member.userId).name,
  state: member.state,
  role: member.role,
  emailAddress: member.emailAddress,
})

/** Converts a profile for the app. GraphQL and the live connection send the same fields. */
export function toProfile(profile: Profile) {
  return {
    ...profile,
    members: profile.members.map((member) => toMember(member, profile)),
    currencies: profile.currencies.map(({ code, type }) => ({
      code,
      type,
      name: CURRENCY_NAMES.of(code),
      value: rateOf(code),
    })),
  } satisfies Output<'AccountProfile'>
}
