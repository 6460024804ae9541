/*
 * Handles the app's chat requests: reading threads, storing messages, marking them as read and
 * producing automatic replies. Each handler gets the caller's account and uses it to limit which
 * chats and records the request can reach. Stored records pass through `toChatMessage` before they
 * are returned as messages. Replies depend on a thread's first message, whose id identifies the
 * thread, so handlers resolve the thread before they store anything in it.
 */
import { type Account, getLanguage } from '../accounts/account.ts'
import { createRecordOnce } from '../base/createRecordOnce.ts'
import type { Extensions } from '../base/extensions.ts'
import { type PageWindow, readPage } from '../base/paging.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { createId, deriveId } from '../base/secrets.ts'
import { formatUtcOffset, pickValidTimeZone } from '../base/timeZone.ts'
import { findProfilesOfAccount, getMainCurrency, profiles } from '../profiles/profile.ts'
import { analyzePaymentMessage } from './analyzePaymentMessage.ts'
import { createTransactionListReply } from './createTransactionListReply.ts'
import {
  ASSISTANT_ID,
  type ChatRecord,
  chatRecords,
  createChatRecord,
  findFirstMessageOfThread,
  storeChatRecord,
} from './records.ts'
import { replyToSmallTalk } from './replyToSmallTalk.ts'
import {
  markRecordsAsRead,
  requireOwnThread,
  requireReadableChat,
  storeAppMessage,
} from './storeMessages.ts'
import { readFirstMessagesOfThreads, readThreadMessages } from './threads.ts'
import { getThreadSummary, toChatMessage } from './toChatMessage.ts'

/**
 * Entries in the app's lists can be null, which is why the handlers read their fields with `?.`.
 */
type Message = Input<'ChatMessageInput'> | null

interface Chat {
  accountProfileId?: string | null
}

interface Paged {
  pagination: Input<'PaginationInput'>
}

/**
 * The caller supplies only the query. `readPage` turns the pagination into the window that `find`
 * receives, and only the resulting items are converted.
 */
function readMessagePage(
  pagination: Input<'PaginationInput'>,
  find: (window: PageWindow) => readonly ChatRecord[],
) {
  const { items, nextPage } = readPage(pagination, find)
  return { nextPage, chatMessages: items.map(toChatMessage) }
}

/**
 * Ids without a record are dropped, so `[a, missing, b]` gives two records. A single record of
 * another user refuses the whole request, and this happens before the callers change anything.
 */
function getOwnRecords(caller: Account, ids: readonly (string | null)[]): ChatRecord[] {
  const records = ids.flatMap((id) => chatRecords.get(id) ?? [])
  if (records.some((record) => record.userId !== caller._id)) refuse('Not allowed')
  return records
}

const SUCCESS = { isSuccess: true }

/**
 * Each message names its own profile, so access is checked for each one and not once for the list.
 * The returned `_id` is that of the first message, or undefined for an empty list.
 */
function createChatMessages({ chatMessages }: { chatMessages: Message[] }, caller: Account) {
  for (const message of chatMessages) {
    storeAppMessage(caller, message, {
      accountProfileId: requireReadableChat(caller, message?.accountProfileId),
    })
  }
  return { _id: chatMessages[0]?._id, isSuccess: true }
}

function createChatReplies(
  { chatReplies, chatHistoryId }: { chatReplies: Message[]; chatHistoryId: string },
  caller: Account,
) {
  // All replies go to this one thread, so it is checked once, before the loop. The profile can
  // differ between replies and is checked for each.
  const headId = requireOwnThread(caller, chatHistoryId)
  for (const reply of chatReplies) {
    const accountProfileId = requireReadableChat(caller, reply?.accountProfileId)
    storeAppMessage(caller, reply, { accountProfileId, headId })
  }
  return {
    isSuccess: true,
    ids: chatReplies.map((reply) => reply?._id),
    chatHistoryId,
    threadSummary: getThreadSummary(findFirstMessageOfThread(caller._id, headId)),
  }
}

function markChatRead({ accountProfileId }: Chat, caller: Account) {
  const chat = {
    userId: caller._id,
    accountProfileId: requireReadableChat(caller, accountProfileId),
  }
  // The filter on `isUserRead` leaves out messages that are already read, so they are not
  // processed again.
  markRecordsAsRead(chatRecords.find({ ...chat, isUserRead: false }))
  return SUCCESS
}

function markThreadRead({ originChatHistoryId }: { originChatHistoryId: string }, caller: Account) {
  const headId = requireOwnThread(caller, originChatHistoryId)
  // This includes the first message of the thread, because its `headId` is its own `_id`.
  markRecordsAsRead(chatRecords.find({ userId: caller._id, headId, isUserRead: false }))
  return SUCCESS
}

function markMessagesRead({ _ids }: { _ids?: (string | null)[] | null }, caller: Account) {
  // A missing list counts as an empty one, and the request still succeeds.
  markRecordsAsRead(getOwnRecords(caller, _ids ?? []))
  return SUCCESS
}

/**
 * The keys are the names under which the app calls the operations. Several read operations at the
 * end share `markChatRead`, `markThreadRead` or `markMessagesRead`, so a change to one of these
 * functions affects all its names.
 */
export const chatOperations = {
  getChatList: ({ pagination, chatFilter }: Paged & { chatFilter: Chat }, caller: Account) => {
    const accountProfileId = requireReadableChat(caller, chatFilter.accountProfileId)
    return readMessagePage(pagination, (window) =>
      readFirstMessagesOfThreads(caller._id, accountProfileId, window),
    )
  },

  getChatThreadMessages: (
    { pagination, chatFilter }: Paged & { chatFilter: Input<'ChatReplyFilterInput'> },
    caller: Account,
  ) => {
    // The thread is checked before the page is read, and the query also filters by the caller's
    // id.
    const headId = requireOwnThread(caller, chatFilter.chatHistoryId)
    return readMessagePage(pagination, (window) => readThreadMessages(caller._id, headId, window))
  },

  createChatMessages,
  createChatReplies,

  createChatMessageAndReply(
    { chatMessage, chatReply }: { chatMessage?: Message; chatReply?: Message },
    caller: Account,
  ) {
    // The message must be stored before the reply: its id is the thread id that
    // `createChatReplies` checks.
    createChatMessages({ chatMessages: [chatMessage ?? null] }, caller)
    const chatHistoryId = chatMessage?._id ?? ''
    createChatReplies({ chatReplies: [chatReply ?? null], chatHistoryId }, caller)
    return { isSuccess: true, chatHistoryId, chatReplyId: chatReply?._id }
  },

  // Takes the same path as a new message, including the access check for the profile that the
  // message names.
  updateChatMessage: ({ chatMessage }: { chatMessage: Message }, caller: Account) =>
    createChatMessages({ chatMessages: [chatMessage] }, caller),

  userCreateGlobalChatMessages(
    args: {
      globalChatMessages: (Input<'UserGlobalChatMessageInput'> | null)[]
      isChatReply?: boolean | null
      originChatHistoryId?: string | null
    },
    caller: Account,
  ) {
    // Spreading a false or null `isChatReply` adds nothing, so `headId` is then absent. In that
    // case `originChatHistoryId` is ignored and no thread is checked.
    const place = {
      accountProfileId: null,
      ...(args.isChatReply && { headId: requireOwnThread(caller, args.originChatHistoryId) }),
    }
    for (const message of args.globalChatMessages) storeAppMessage(caller, message, place)
    return { isSuccess: true, ids: args.globalChatMessages.map((message) => message?._id) }
  },

  updateChatTransactionMembers(
    args: { _id: string; transactionMembers: unknown[] },
    caller: Account,
  ) {
    // An unknown id gives an empty list, so `record` is undefined and the next line refuses the
    // request. A record of another user is already refused inside `getOwnRecords`.
    const [record] = getOwnRecords(caller, [args._id])
    if (!record) refuse('Not found')
    // Only `transactionMembers` is replaced. The other payload fields, the time and the read state
    // are kept.
    const payload = { ...record.payload, transactionMembers: args.transactionMembers }
    chatRecords.put({ ...record, payload })
    return { _id: record._id, isSuccess: true }
  },

  /**
   * Replies to small talk, such as a greeting. The app itself replies to all other messages. The message and
   * the reply are stored, unless the chat exists only on the device.
   */
  generateMiscThreadResponse(
    { miscThreadInput }: { miscThreadInput: Input<'ChatMiscThreadInput'> },
    caller: Account,
  ) {
    const { chatHistoryId, message, isChatReply, chatReplyId, isGlobalChat } = miscThreadInput
    const text = replyToSmallTalk(message ?? '', getLanguage(caller))
    // If no topic matches, the answer has an empty `texts` list and no reply is stored below.
    const texts = text ? [text] : []
    // If the app repeats the request, the reply gets the same id and is not stored twice.
    const _id = chatReplyId ? deriveId(caller._id, chatReplyId) : createId()
    const answer = { _id, chatHistoryId, payload: [{ texts }] }
    // The global flag wins over any profile id in the input. A chat counts as existing only on the
    // device if it is not global and the server has no profile with that id.
    const profileId = isGlobalChat ? null : miscThreadInput.accountProfileId
    const isOnDevice = !isGlobalChat && !profiles.get(profileId)
    if (isOnDevice) return answer

    // Both checks come before the first write, so a refused request stores neither the message nor
    // the reply.
    const accountProfileId = requireReadableChat(caller, profileId)
    const headId = requireOwnThread(caller, chatHistoryId)
    const userMessage = {
      _id: chatReplyId,
      payload: [{ payloadType: 'TEXT', texts: [message ?? ''] }],
    }
    // The user's message joins the thread only if it is a reply. The assistant's answer below
    // always gets the `headId`.
    storeAppMessage(caller, userMessage, { accountProfileId, ...(isChatReply && { headId }) })
    if (text) {
      // The sender is not the user, so the record would start as unread by default. `isUserRead`
      // overrides this, and the answer does not raise the unread count.
      storeChatRecord({
        _id: answer._id,
        userId: caller._id,
        accountProfileId,
        headId,
        senderId: ASSISTANT_ID,
        isUserRead: true,
        payload: { payloadType: 'TEXT', texts },
      })
    }
    return answer
  },

  getMiscResponse: ({ message }: { message: string }, caller: Account) => ({
    responseMessage: replyToSmallTalk(message, getLanguage(caller)),
  }),

  // Nothing is stored here, and each call gets a new id, even for the same message.
  generateMiscResponse({ message }: { message: string }, caller: Account) {
    const text = replyToSmallTalk(message, getLanguage(caller))
    return { _id: createId(), payload: [{ texts: text ? [text] : [] }] }
  },

  analyzeTransactionMessage(
    { transactionMessageInput }: { transactionMessageInput: Input<'TransactionMessageInput'> },
    caller: Account,
    { timeZone }: Extensions,
  ) {
    const { message, language, utcOffsetInMinutes, accountProfileId } = transactionMessageInput
    // The search covers only the caller's profiles. Any other id leaves the currency undefined and
    // does not refuse the request.
    const profile = findProfilesOfAccount(caller._id).find(({ _id }) => _id === accountProfileId)
    const currency = profile && getMainCurrency(profile)
    // There are two candidates: the time zone from the request's extensions, and one built from
    // the UTC offset, which is 0 if missing.
    const zone = pickValidTimeZone(timeZone, formatUtcOffset(utcOffsetInMinutes ?? 0))
    return analyzePaymentMessage(message ?? '', zone, currency, language ?? '')
  },

  /**
   * Replies with a list of transactions. The reply is stored only if its thread belongs to the same profile.
   */
  chatListTransaction(
    { params, pagination }: Paged & { params: Input<'ChatListTransactionInput'> },
    caller: Account,
    extensions: Extensions,
  ) {
    const accountProfileId = params.accountProfileId ?? null
    // The result is undefined for a thread of another user as well as for an unknown one.
    const head = findFirstMessageOfThread(caller._id, params.chatHistoryId)
    const answer = createRecordOnce(chatRecords, caller._id, extensions, (_id) => {
      const record = createChatRecord({
        _id,
        userId: caller._id,
        accountProfileId,
        headId: params.chatHistoryId ?? undefined,
        senderId: caller._id,
        ...createTransactionListReply(caller, params, pagination),
      })
      // Without a `head`, the reply is returned but not stored. For the global chat both ids are
      // null, so they match and the reply is stored.
      if (head && head.accountProfileId === accountProfileId) chatRecords.put(record)
      return record
    })
    return toChatMessage(answer)
  },

  userReadAllChatMessages: markChatRead,
  userReadAllMainChatMessages: markChatRead,
  userReadAllThreadChatMessages: markThreadRead,
  userReadChatThread: markThreadRead,
  userReadMainChatMessages: markMessagesRead,
  userReadThreadChatMessages: markMessagesRead,
  userReadChatMessage: markMessagesRead,
  readChatMessage: ({ _id }: { _id: string }, caller: Account) =>
    markMessagesRead({ _ids: [_id] }, caller),

  markGlobalChatMessageRead(
    args: {
      ids: (string | null)[]
      isChatReply?: boolean | null
      originChatHistoryId?: string | null
    },
    caller: Account,
  ) {
    // For a reply, the first message of the thread is marked too. A missing thread id becomes
    // null, which `getOwnRecords` drops.
    const head = args.isChatReply ? [args.originChatHistoryId ?? null] : []
    return markMessagesRead({ _ids: [...args.ids, ...head] }, caller)
  },
}
