/*
 * Supplies the documents for the app's live chat subscriptions: unread counts, the first messages
 * of threads, and the messages of a single thread. Parameters arrive as unknown values and are
 * parsed before use. The counts and main lists are empty unless `userId` is the account's own,
 * while the thread publications rely on a lookup by owner. Each message goes to one of two
 * collections, depending on whether it has a profile, and the thread publications filter by that
 * collection.
 */
import type { Account } from '../accounts/account.ts'
import { parseFields, parseText } from '../base/parseUnknown.ts'
import type { LiveDocument, Publication } from '../ddp/liveDocument.ts'
import { findProfilesOfAccount } from '../profiles/profile.ts'
import { type ChatRecord, findFirstMessageOfThread } from './records.ts'
import { countUnreadMessages, readFirstMessagesOfThreads, readThreadMessages } from './threads.ts'
import { toChatMessage } from './toChatMessage.ts'

const MAX_MESSAGES = 100

/**
 * With a fallback of 0, 2.7 gives 2 and 500 gives 100, while -1, NaN and the string '5' give 0.
 */
const parseCount = (value: unknown, fallback: number) =>
  typeof value === 'number' && value >= 0 ? Math.min(Math.trunc(value), MAX_MESSAGES) : fallback

/** Converts a message for the live connection, where profile chats and the global chat are separate collections. */
function toDocument(record: ChatRecord): LiveDocument {
  // The thread id is renamed for each collection. The new names match the parameters that the two
  // thread publications read.
  const { _id, chatHistoryId, accountProfileId, ...fields } = toChatMessage(record)
  return accountProfileId
    ? {
        collection: 'chat_history',
        id: _id,
        fields: { ...fields, accountProfileId, originChatHistoryId: chatHistoryId },
      }
    : {
        collection: 'user_global_chat',
        id: _id,
        fields: { ...fields, originUserGlobalChatId: chatHistoryId },
      }
}

function parseWindow(options: Record<string, unknown>) {
  return { skip: parseCount(options.skip, 0), limit: parseCount(options.limit, MAX_MESSAGES) }
}

function readThread(account: Account, options: Record<string, unknown>, headId: unknown) {
  const head = findFirstMessageOfThread(account._id, parseText(headId))
  // An unknown thread and a thread of another user both give an empty result.
  if (!head) return []
  // The window limits only `readThreadMessages`. The first message is added in front of it,
  // whatever `skip` says.
  return [head, ...readThreadMessages(account._id, head._id, parseWindow(options))].map(toDocument)
}

export const chatPublications: Record<string, Publication> = {
  chatMessageCounts(account, params) {
    if (parseFields(params).userId !== account._id) return []
    const counts = countUnreadMessages(account._id)
    // Null stands for the global chat. Account `u1` with profile `p1` gets the ids `u1-global` and
    // `u1-p1`, and a chat without unread messages still gets a document, with the count 0.
    const chats = [null, ...findProfilesOfAccount(account._id).map((profile) => profile._id)]
    return chats.map((accountProfileId) => ({
      collection: 'chat_message_counts',
      id: `${account._id}-${accountProfileId ?? 'global'}`,
      fields: {
        userId: account._id,
        ...(accountProfileId && { accountProfileId }),
        userUnreadCount: counts.get(accountProfileId) ?? 0,
      },
    }))
  },

  mainChatMessages(account, params) {
    const options = parseFields(params)
    const profileId = parseText(options.accountProfileId)
    // A missing profile id must end here, because null would select the global chat in the query
    // below.
    if (options.userId !== account._id || !profileId) return []
    return readFirstMessagesOfThreads(account._id, profileId, parseWindow(options)).map(toDocument)
  },

  mainGlobalChatMessages(account, params) {
    const options = parseFields(params)
    if (options.userId !== account._id) return []
    return readFirstMessagesOfThreads(account._id, null, parseWindow(options)).map(toDocument)
  },

  /** Skips threads of the global chat, because `threadGlobalChatMessages` sends them. The app subscribes to both. */
  chatThreadMessages(account, params) {
    const options = parseFields(params)
    const documents = readThread(account, options, options.originChatHistoryId)
    return documents.filter(({ collection }) => collection === 'chat_history')
  },

  // Needs no `userId` check, because `readThread` finds only threads of the given account. A
  // profile's thread gives an empty list here.
  threadGlobalChatMessages(account, params) {
    const options = parseFields(params)
    const documents = readThread(account, options, options.originUserGlobalChatId)
    return documents.filter(({ collection }) => collection === 'user_global_chat')
  },
}
