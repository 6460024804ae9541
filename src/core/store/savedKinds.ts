/*
 * Combines the basic checks from `kinds` into checks for saved state. `savedKinds` assigns them to
 * the fields of five slices, while the checks for outbox entries are exported separately. Nested
 * values are checked from the outside in: a list of chats leads to messages, and a message to its
 * sender. Along the way `sender` puts the current assistant in place of the saved one, and
 * `outgoingMessage` completes the user id, so the result can differ from what was saved.
 */
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type {
  AccountProfile,
  AccountProfileCurrency,
  SharedMember,
  UnreadCount,
} from '@/core/types/accountProfile'
import type { ChatMessage, ChatUser } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import type { SyncTrialUser, UserEmail, UserInfo, UserProfile } from '@/core/types/user'
import { flag, type Kind, list, number, optional, record, text, textOrNumber } from './kinds'
import type { RootState } from './rootReducer'
import type { ProfileMessages } from './slices/caching'
import type {
  CardChoice,
  EarlierRequest,
  OutgoingMessage,
  PendingCreation,
  PendingEdit,
  SentPayment,
} from './slices/outbox'

// These check only the fields that selectors and screens use without checking them.

const userInfo = record<UserInfo>({
  _id: text,
  emails: optional(list(record<UserEmail>({ address: text }))),
  profile: optional(
    record<UserProfile>({
      name: optional(text),
      profile_pic: optional(text),
      latestActiveAccountProfileId: optional(text),
    }),
  ),
  language: optional(text),
})

/**
 * Shared by a profile's `members` and the separate `groupMembers` list, so a stricter rule here
 * applies to both.
 */
const member = record<SharedMember>({
  userId: optional(text),
  nickname: optional(text),
  emailAddress: optional(text),
  userProfileName: optional(text),
  userProfileAvatar: optional(text),
})

/**
 * `_id` has to be text because the reducers mostly compare it with `===`, where 5 and "5" differ.
 */
const profile = record<AccountProfile>({
  _id: text,
  name: text,
  profileType: text,
  members: list(member),
  currencies: list(record<AccountProfileCurrency>({ code: text, type: text })),
  avatar: optional(text),
})

/**
 * Used for the counts in both `accountProfile` and `chatMessages`. An absent number is allowed and
 * read as 0.
 */
const unreadCount = record<UnreadCount>({
  accountProfileId: text,
  userUnreadCount: optional(number),
})

/**
 * Just the id is checked, since that is what `sender` needs to recognise the assistant.
 */
const chatUser = record<ChatUser>({ _id: number })

/** Replaces the saved assistant with the current one, because its image has a different id after each start. */
const sender: Kind = (saved) => {
  // The cast supplies the type that `Kind` does not carry; the check itself happens in `chatUser`.
  const user = chatUser(saved) as ChatUser
  // Other users keep their saved data. The assistant becomes the very object that the rest of the
  // app imports.
  return user._id === TAVI_RO_BOT._id ? TAVI_RO_BOT : user
}

/**
 * The shorthand `text,` checks the field `text` with the check of the same name. `createdAt` may
 * be text or a number, so code that reads it must handle both.
 */
export const savedMessage = record<ChatMessage>({
  _id: text,
  text,
  createdAt: textOrNumber,
  user: sender,
  type: optional(text),
  payload: optional(record({})),
  processedTransactions: optional(list(record<Transaction>({ _id: text }))),
})

/**
 * `accountProfileId` is required because it links the messages to their profile.
 */
const profileMessages = record<ProfileMessages>({
  accountProfileId: text,
  messages: list(savedMessage),
})

/**
 * Not exported, because entries should pass through `outgoingMessage`, which completes `userId`.
 */
const outgoingEntry = record<OutgoingMessage>({
  userId: optional(text),
  message: savedMessage,
  accountProfileId: text,
  threadId: optional(text),
  isSending: flag,
})

/** Older versions saved the user's id only in the message. */
export const outgoingMessage: Kind = (saved) => {
  // Must come first: the fallback below needs a `message` that has been checked.
  const entry = outgoingEntry(saved) as OutgoingMessage
  // The spread makes a copy, so the checked entry itself is not modified. The sender's id is used
  // if `userId` is absent or empty.
  return entry.userId ? entry : { ...entry, userId: entry.message.senderInfo?.senderId ?? '' }
}

/**
 * `recordId` must be able to stay absent, because `isPaymentRecorded` takes any value other than
 * undefined as confirmation.
 */
export const sentPayment = record<SentPayment>({
  _id: text,
  userId: optional(text),
  transaction: optional(record({})),
  unsure: optional(list(text)),
  recordId: optional(text),
})

/**
 * The values inside `fields` can have any type, so code that uses them must check them itself.
 */
export const earlierRequest = record<EarlierRequest>({
  _id: text,
  userId: optional(text),
  thing: text,
  fields: record({}),
})

/**
 * The key `record` is just a field name. It does not shadow the imported `record` function that
 * the next lines call.
 */
export const pendingEdit = record<PendingEdit>({
  _id: text,
  userId: optional(text),
  record: text,
  fields: record({}),
  times: record({}),
  isSending: flag,
})

/**
 * `given` must be present, though the contents of its records are not checked.
 */
export const pendingCreation = record<PendingCreation>({
  _id: text,
  userId: optional(text),
  key: text,
  given: list(record({})),
})

/**
 * `shares`, `proposed` and `recipientId` are independent of one another, so a partly filled card
 * passes.
 */
export const cardChoice = record<CardChoice>({
  _id: text,
  userId: optional(text),
  shares: optional(record({})),
  proposed: optional(list(number)),
  recipientId: optional(text),
})

/**
 * Adding a field to the state of a listed slice causes a type error until it gets an entry below,
 * even if the field is optional in the state.
 */
type Fields<State> = { [Name in keyof State]-?: Kind }

/** The types of all saved fields, by slice. Saved values of another type are ignored. */
export const savedKinds = {
  app: {
    isNormalMic: flag,
    isFirstTimeUsingApp: flag,
    deviceToken: text,
    showTutorialSwitchProfile: flag,
    reminders: record({}),
    remindedId: text,
    clockDifference: number,
  },
  user: {
    userInfo: optional(userInfo),
    accessToken: optional(text),
    isTrialUserSignup: record({}),
    currentUserId: text,
    unsent: optional(record({})),
    syncTrialUser: optional(record<SyncTrialUser>({ userIdSync: text, accessTokenSync: text })),
    guestsAccountId: optional(text),
    accountsWithoutGuestRecords: optional(list(text)),
    isGuestSigningUp: optional(flag),
    socialType: optional(text),
  },
  accountProfile: {
    selectedAccountProfileId: textOrNumber,
    accountProfiles: list(profile),
    groupMembers: list(member),
    willShowProfileListModal: flag,
    currentIndexProfile: optional(number),
    globalUnreadCount: number,
    accountProfilesUnreadCount: list(unreadCount),
  },
  exchangeRate: { selectedExchangeCurrencies: list(text), baseCurrency: text, amountValue: text },
  chatMessages: { chatMessages: list(profileMessages), userUnreadCount: list(unreadCount) },
} satisfies { [Slice in keyof RootState]?: Fields<RootState[Slice]> }
