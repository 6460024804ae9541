import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { CHAT_TYPE } from '@/core/constants/messageTypes'
import type { ChatUser } from '@/core/types/chat'
import type { UserInfo } from '@/core/types/user'

/** Converts the signed-in user to the author of a chat message. */
export const getCurrentUser = (user?: UserInfo | null): ChatUser => ({
  _id: 1,
  name: user?.profile?.name ?? '',
  avatar: user?.profile?.profile_pic ?? '',
})

/**
 * Returns the author of a server record, which is either the assistant or the signed-in user. Messages from other
 * members also have the signed-in user as their author. The real name is in `senderInfo`.
 */
export const getMessageAuthor = (
  chatType: string | null | undefined,
  user?: UserInfo | null,
): ChatUser =>
  chatType === CHAT_TYPE.CHATBOT_TO_ACC_PROFILE_MEMBER ? TAVI_RO_BOT : getCurrentUser(user)
