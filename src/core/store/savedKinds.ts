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
  OutgoingMessage,
  PendingCreation,
  PendingEdit,
  SentChange,
  SentPayment,
} from './slices/outbox'

// Of the records that lists hold, only what selectors and screens rely on without asking.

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

const member = record<SharedMember>({
  userId: optional(text),
  nickname: optional(text),
  emailAddress: optional(text),
  userProfileName: optional(text),
  userProfileAvatar: optional(text),
})

const profile = record<AccountProfile>({
  _id: text,
  name: text,
  profileType: text,
  members: list(member),
  currencies: list(record<AccountProfileCurrency>({ code: text, type: text })),
  avatar: optional(text),
})

const unreadCount = record<UnreadCount>({
  accountProfileId: text,
  userUnreadCount: optional(number),
})

const anyWriter = record<ChatUser>({ _id: number })

/** The picture of the assistant has another number at every start. */
const writer: Kind = (saved) => {
  const user = anyWriter(saved) as ChatUser
  return user._id === TAVI_RO_BOT._id ? TAVI_RO_BOT : user
}

export const savedMessage = record<ChatMessage>({
  _id: text,
  text,
  createdAt: textOrNumber,
  user: writer,
  type: optional(text),
  payload: optional(record({})),
  processedTransactions: optional(list(record<Transaction>({ _id: text }))),
})

const ofProfile = record<ProfileMessages>({ accountProfileId: text, messages: list(savedMessage) })

const anyOutgoing = record<OutgoingMessage>({
  userId: optional(text),
  message: savedMessage,
  accountProfileId: text,
  threadId: optional(text),
  isSending: flag,
})

/** Earlier builds named who has said it in the message alone. */
export const outgoingMessage: Kind = (saved) => {
  const entry = anyOutgoing(saved) as OutgoingMessage
  return entry.userId ? entry : { ...entry, userId: entry.message.senderInfo?.senderId ?? '' }
}

export const sentPayment = record<SentPayment>({
  _id: text,
  userId: optional(text),
  transaction: optional(record({})),
  unsure: optional(list(text)),
  recordId: optional(text),
})

export const sentChange = record<SentChange>({
  _id: text,
  userId: optional(text),
  thing: text,
  fields: record({}),
  tries: list(text),
  isSending: flag,
})

export const pendingEdit = record<PendingEdit>({
  _id: text,
  userId: optional(text),
  record: text,
  fields: record({}),
  times: record({}),
  isSending: flag,
})

export const pendingCreation = record<PendingCreation>({
  _id: text,
  userId: optional(text),
  key: text,
  given: list(record({})),
})

export const cardChoice = record<CardChoice>({
  _id: text,
  userId: optional(text),
  shares: optional(record({})),
  proposed: optional(list(number)),
  recipientId: optional(text),
})

type Fields<State> = { [Name in keyof State]-?: Kind }

/** What the fields of the saved slices hold. A saved value of another kind is as good as none. */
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
  chatMessages: { chatMessages: list(ofProfile), userUnreadCount: list(unreadCount) },
} satisfies { [Slice in keyof RootState]?: Fields<RootState[Slice]> }
