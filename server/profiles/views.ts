import { personOf } from '../accounts/account.ts'
import { rateOf } from '../currencies/rates.ts'
import type { Member, Profile } from './profile.ts'

const CURRENCY_NAMES = new Intl.DisplayNames('en', { type: 'currency' })

export const toMember = (member: Member) => ({
  userId: member.userId,
  nickname: personOf(member.userId).name,
  state: member.state,
  role: member.role,
  emailAddress: member.emailAddress,
})

/** A profile as the app keeps it, the same over both channels. */
export function toProfile(profile: Profile) {
  return {
    ...profile,
    members: profile.members.map(toMember),
    currencies: profile.currencies.map(({ code, type }) => ({
      code,
      type,
      name: CURRENCY_NAMES.of(code),
      value: rateOf(code),
    })),
  }
}
