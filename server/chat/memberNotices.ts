import { type Account, accounts } from '../accounts/account.ts'
import { getActiveMemberIds, getMemberIds, type Profile } from '../profiles/profile.ts'
import type { MemberEvent } from './describeEvent.ts'
import { type ChatRecord, type MessagePayload, storeChatRecord } from './records.ts'

export const toProfileRef = ({ _id, name, profileType }: Profile) => ({ _id, name, profileType })

export const toAccountRef = ({ _id, name, address }: Account) => ({
  _id,
  name,
  emailAddress: address,
})

/** Returns a member's name. Adds the email address if another member has the same name. */
export function getDistinctName(profile: Profile, { _id, name, address }: Account): string {
  const isNamesake = (id: string) => id !== _id && accounts.get(id)?.name === name
  return address && getMemberIds(profile).some(isNamesake) ? `${name} (${address})` : name
}

export const createMemberEvent = (
  event: MemberEvent['event'],
  actor: Account,
  profile: Profile,
  target?: string,
): MemberEvent => ({
  event,
  actorId: actor._id,
  actor: getDistinctName(profile, actor),
  target,
  profile: profile.name,
})

type Notice = { payload: MessagePayload } & Partial<ChatRecord>

/**
 * Adds a message to the chat of each active member. If `createNotice`
 * returns undefined, the member receives no message.
 */
export function notifyMembers(
  profile: Profile,
  senderId: string,
  createNotice: (reader: Account) => Notice | undefined,
): void {
  for (const readerId of getActiveMemberIds(profile)) {
    const reader = accounts.get(readerId)
    const notice = reader && createNotice(reader)
    if (notice)
      storeChatRecord({ userId: readerId, accountProfileId: profile._id, senderId, ...notice })
  }
}
