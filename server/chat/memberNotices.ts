import { type Account, accounts } from '../accounts/account.ts'
import { activeMemberIds, memberIds, type Profile } from '../profiles/profile.ts'
import { type ChatRecord, type Payload, storeRecord } from './records.ts'
import type { MemberNews } from './sentences.ts'

export const toProfileRef = ({ _id, name, profileType }: Profile) => ({ _id, name, profileType })

export const toPersonRef = ({ _id, name, address }: Account) => ({
  _id,
  name,
  emailAddress: address,
})

/** Returns a member's name. The email address follows it if another member has the same name. */
export function nameIn(profile: Profile, { _id, name, address }: Account): string {
  const isNamesake = (id: string) => id !== _id && accounts.get(id)?.name === name
  return address && memberIds(profile).some(isNamesake) ? `${name} (${address})` : name
}

export const memberNews = (
  event: MemberNews['event'],
  actor: Account,
  profile: Profile,
  target?: string,
): MemberNews => ({
  event,
  actorId: actor._id,
  actor: nameIn(profile, actor),
  target,
  profile: profile.name,
})

type Notice = { payload: Payload } & Partial<ChatRecord>

/** Sends a notice to each active member. `write` creates it for a reader, or returns undefined to send none. */
export function tellMembers(
  profile: Profile,
  senderId: string,
  write: (reader: Account) => Notice | undefined,
): void {
  for (const readerId of activeMemberIds(profile)) {
    const reader = accounts.get(readerId)
    const notice = reader && write(reader)
    if (notice)
      storeRecord({ userId: readerId, accountProfileId: profile._id, senderId, ...notice })
  }
}
