/*
 * Describes what saved state must look like before the app takes it back into the store. Small
 * validators for members, profiles, messages and unread counts are combined into larger ones, and
 * `savedFieldValidators` arranges them by slice and field. The validators for outbox entries are
 * exported on their own, because that slice is not in the table. `sender` and
 * `validateOutboxMessage` also change what they pass on: one swaps in the current assistant, the
 * other fills in a user id. The validators are built when the module loads, so one that is passed
 * to another must be declared above it.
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
import type { RootState } from './rootReducer'
import type { ProfileMessages } from './slices/caching'
import type {
  CardChoice,
  LegacyRequest,
  OutboxMessage,
  PendingCreation,
  PendingEdit,
  SentPayment,
} from './slices/outbox'
import {
  type Validator,
  validateBoolean,
  validateList,
  validateNumber,
  validateOptional,
  validateRecord,
  validateText,
  validateTextOrNumber,
} from './validators'

// These validators check only the fields that the app relies on.

const userInfo = validateRecord<UserInfo>({
  _id: validateText,
  emails: validateOptional(validateList(validateRecord<UserEmail>({ address: validateText }))),
  profile: validateOptional(
    validateRecord<UserProfile>({
      name: validateOptional(validateText),
      profile_pic: validateOptional(validateText),
      latestActiveAccountProfileId: validateOptional(validateText),
    }),
  ),
  language: validateOptional(validateText),
})

/**
 * No field is required, so a member without a `userId` still passes. The member's `state`, which
 * `canSeeProfile` reads, is not among the checked fields.
 */
const member = validateRecord<SharedMember>({
  userId: validateOptional(validateText),
  nickname: validateOptional(validateText),
  emailAddress: validateOptional(validateText),
  userProfileName: validateOptional(validateText),
  userProfileAvatar: validateOptional(validateText),
})

/**
 * `members` must be a list, because the profile slice calls `find` on it without checking. The
 * generated `avatarDefault` is not checked here.
 */
const profile = validateRecord<AccountProfile>({
  _id: validateText,
  name: validateText,
  profileType: validateText,
  members: validateList(member),
  currencies: validateList(
    validateRecord<AccountProfileCurrency>({ code: validateText, type: validateText }),
  ),
  avatar: validateOptional(validateText),
})

/**
 * The count may be absent because the selectors treat that as 0: a global count of 1 with profile
 * counts of 2 and undefined adds up to 3.
 */
const unreadCount = validateRecord<UnreadCount>({
  accountProfileId: validateText,
  userUnreadCount: validateOptional(validateNumber),
})

/**
 * The id is a number here, unlike the text ids of messages and profiles. `sender` compares it with
 * `===`, so text would not match.
 */
const chatUser = validateRecord<ChatUser>({ _id: validateNumber })

/**
 * Validates the sender of a message. Replaces the saved assistant with the current one, because the id of its image
 * changes whenever the app starts.
 */
const sender: Validator = (saved) => {
  // Runs first, so that the id has been checked before it is compared.
  const user = chatUser(saved) as ChatUser
  // Returns the shared constant itself, so whatever else was saved for the assistant is dropped.
  return user._id === TAVI_RO_BOT._id ? TAVI_RO_BOT : user
}

/**
 * Also used inside outbox messages, so a change here affects both. The contents of `payload` are
 * not checked, and a processed transaction needs just its `_id`.
 */
export const validateMessage = validateRecord<ChatMessage>({
  _id: validateText,
  text: validateText,
  createdAt: validateTextOrNumber,
  user: sender,
  type: validateOptional(validateText),
  payload: validateOptional(validateRecord({})),
  processedTransactions: validateOptional(
    validateList(validateRecord<Transaction>({ _id: validateText })),
  ),
})

/**
 * Messages pass through `validateMessage`, so the assistant is replaced in saved chats too.
 */
const profileMessages = validateRecord<ProfileMessages>({
  accountProfileId: validateText,
  messages: validateList(validateMessage),
})

/**
 * `userId` is optional at this stage because `validateOutboxMessage` fills it in afterwards.
 */
const outboxMessage = validateRecord<OutboxMessage>({
  userId: validateOptional(validateText),
  message: validateMessage,
  accountProfileId: validateText,
  threadId: validateOptional(validateText),
  isSending: validateBoolean,
})

/** Validates an outbox message. Earlier releases did not save `userId`, so it is taken from the message's sender. */
export const validateOutboxMessage: Validator = (saved) => {
  // The shape is checked before the next line reads into `message`.
  const entry = outboxMessage(saved) as OutboxMessage
  // A non-empty `userId` is kept. Otherwise a sender id of "an" becomes the `userId` of a copy.
  // `senderInfo` is not listed in `validateMessage`, so this depends on unlisted fields being
  // kept.
  return entry.userId ? entry : { ...entry, userId: entry.message.senderInfo?.senderId ?? '' }
}

/**
 * Absent fields carry meaning: `isPaymentUnanswered` is true for a payment with a `transaction`
 * but no `recordId`. Requiring either one would rule out such states.
 */
export const validatePayment = validateRecord<SentPayment>({
  _id: validateText,
  userId: validateOptional(validateText),
  transaction: validateOptional(validateRecord({})),
  unsure: validateOptional(validateList(validateText)),
  recordId: validateOptional(validateText),
})

/**
 * `fields` must be a record, but its contents are not checked.
 */
export const validateLegacyRequest = validateRecord<LegacyRequest>({
  _id: validateText,
  userId: validateOptional(validateText),
  thing: validateText,
  fields: validateRecord({}),
})

/**
 * Both `fields` and `times` are required, so code that handles an edit can read from either
 * without testing for its presence.
 */
export const validatePendingEdit = validateRecord<PendingEdit>({
  _id: validateText,
  userId: validateOptional(validateText),
  record: validateText,
  fields: validateRecord({}),
  times: validateRecord({}),
  isSending: validateBoolean,
})

/**
 * One unsuitable entry in `given` is enough to make the list invalid.
 */
export const validatePendingCreation = validateRecord<PendingCreation>({
  _id: validateText,
  userId: validateOptional(validateText),
  key: validateText,
  given: validateList(validateRecord({})),
})

/**
 * Only the id is required, in line with `NO_CHOICE`, which stands for a card without any input.
 * `getCardChoice` finds the entry by the message's id.
 */
export const validateCardChoice = validateRecord<CardChoice>({
  _id: validateText,
  userId: validateOptional(validateText),
  shares: validateOptional(validateRecord({})),
  proposed: validateOptional(validateList(validateNumber)),
  recipientId: validateOptional(validateText),
})

/**
 * `-?` makes optional state fields required here. Together with `satisfies` below, a slice may be
 * left out of the table, but a listed slice must cover each of its fields or the code does not
 * compile.
 */
type Fields<State> = { [Name in keyof State]-?: Validator }

/** The validators for all saved fields, by slice. A saved value that fails validation is ignored. */
export const savedFieldValidators = {
  app: {
    isNormalMic: validateBoolean,
    isFirstTimeUsingApp: validateBoolean,
    deviceToken: validateText,
    showTutorialSwitchProfile: validateBoolean,
    reminders: validateRecord({}),
    remindedId: validateText,
    clockDifference: validateNumber,
  },
  user: {
    userInfo: validateOptional(userInfo),
    accessToken: validateOptional(validateText),
    isTrialUserSignup: validateRecord({}),
    currentUserId: validateText,
    unsent: validateOptional(validateRecord({})),
    syncTrialUser: validateOptional(
      validateRecord<SyncTrialUser>({ userIdSync: validateText, accessTokenSync: validateText }),
    ),
    guestsAccountId: validateOptional(validateText),
    accountsWithoutGuestRecords: validateOptional(validateList(validateText)),
    isGuestSigningUp: validateOptional(validateBoolean),
    socialType: validateOptional(validateText),
  },
  accountProfile: {
    selectedAccountProfileId: validateTextOrNumber,
    accountProfiles: validateList(profile),
    groupMembers: validateList(member),
    willShowProfileListModal: validateBoolean,
    currentIndexProfile: validateOptional(validateNumber),
    globalUnreadCount: validateNumber,
    accountProfilesUnreadCount: validateList(unreadCount),
  },
  exchangeRate: {
    selectedExchangeCurrencies: validateList(validateText),
    baseCurrency: validateText,
    amountValue: validateText,
  },
  chatMessages: {
    chatMessages: validateList(profileMessages),
    userUnreadCount: validateList(unreadCount),
  },
} satisfies { [Slice in keyof RootState]?: Fields<RootState[Slice]> }
