import type { Language } from '../../src/core/constants/languages.ts'
import { type Account, accounts, languageOf } from '../accounts/account.ts'
import { plain } from '../base/text.ts'
import { now } from '../base/time.ts'
import type { Member, Profile } from '../profiles/profile.ts'
import { tellMembers, toPersonRef, toProfileRef } from './memberNotices.ts'
import { storeRecord } from './records.ts'
import { sentence } from './sentences.ts'

const personRefOf = (member: Member) => {
  const account = accounts.get(member.userId)
  return account ? toPersonRef(account) : { _id: null, name: '', emailAddress: member.emailAddress }
}

export function tellOfDeparture(
  profile: Profile,
  actor: Account,
  member: Member,
  event: 'removed' | 'left',
): void {
  const target = personRefOf(member)
  tellMembers(profile, actor._id, (reader) => ({
    threadSummary: sentence(event, reader, {
      actor,
      target: target.name || target.emailAddress,
      profile,
    }),
    payload: {
      payloadType: event === 'removed' ? 'REMOVE_PROFILE_PARTNER' : 'LEAVE_PROFILE_PARTNER',
      accountProfile: toProfileRef(profile),
      actionFrom: toPersonRef(actor),
      actionTo: target,
    },
  }))
}

const DATES: Record<Language, string> = { en: 'en-US', vi: 'vi-VN' }

const REMOVED: Record<Language, (profile: string, date: string) => string> = {
  en: (profile, date) => `You were removed from the profile ${profile} on ${date}.`,
  vi: (profile, date) => `Bạn đã bị xoá khỏi hồ sơ ${profile} vào ngày ${date}.`,
}

/** Tells the removed person, whose chat of the profile stays; its threads write the date themselves. */
export function tellRemovedMember(profile: Profile, actor: Account, member: Member): void {
  const removed = accounts.get(member.userId)
  if (!removed || removed.isWiped) return
  const language = languageOf(removed)
  const write = (date: string) => REMOVED[language](plain(profile.name), date)
  const date = new Date(now()).toLocaleDateString(DATES[language], {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  })
  storeRecord({
    userId: removed._id,
    accountProfileId: profile._id,
    senderId: actor._id,
    threadSummary: write(date),
    payload: { payloadType: 'USER_PROFILE_DEACTIVATED', texts: [write(`{{date=${now()}}}`)] },
  })
}
