import { graphql } from '@/core/server/graphql'

/**
 * Must be declared before the documents that list it, because they read this constant while the
 * module loads.
 */
const ACCOUNT_PROFILE_MEMBER = graphql(`
  fragment accountProfileMember on AccountProfileMember @_unmask {
    userId
    nickname
    state
    role
    emailAddress
  }
`)

/**
 * A field added here is requested by the list query as well as when a profile is added, updated or
 * joined, so all of them give the same shape to convert.
 */
export const ACCOUNT_PROFILE = graphql(
  `
    fragment accountProfile on AccountProfile @_unmask {
      _id
      name
      members {
        ...accountProfileMember
      }
      profileType
      language
      currencies {
        code
        type
      }
      avatar
    }
  `,
  [ACCOUNT_PROFILE_MEMBER],
)

/**
 * Serves both to reload the profile list and to look for a profile that an earlier attempt has
 * created.
 */
export const GET_ACCOUNT_PROFILES_BY_USER_ID = graphql(
  `
    query getAccountProfilesByUserId($userId: String!) {
      getAccountProfilesByUserId(userId: $userId) {
        ...accountProfile
      }
    }
  `,
  [ACCOUNT_PROFILE],
)

export const GET_ACCOUNT_PROFILE_TYPES = graphql(`
  query getAccountProfileTypes($language: String!) {
    getAccountProfileTypes(language: $language) {
      _id
      name
      code
      description
      features
    }
  }
`)

export const ADD_PREMIUM_ACCOUNT_PROFILE = graphql(
  `
    mutation addPremiumAccountProfile($accountProfile: AccountProfileInput!) {
      addPremiumAccountProfile(accountProfile: $accountProfile) {
        ...accountProfile
      }
    }
  `,
  [ACCOUNT_PROFILE],
)

/**
 * Only the id is required, so a change can send a single field, such as the currencies or the
 * avatar. A variable that is left out is not the same as null, which is sent to the server as a
 * value.
 */
export const UPDATE_ACCOUNT_PROFILE = graphql(
  `
    mutation updateAccountProfile(
      $id: String!
      $currencies: [CurrencyInput]
      $avatar: String
      $name: String
    ) {
      updateAccountProfile(
        _id: $id
        currencies: $currencies
        avatar: $avatar
        name: $name
      ) {
        ...accountProfile
      }
    }
  `,
  [ACCOUNT_PROFILE],
)

export const REMOVE_PROFILE = graphql(`
  mutation RemoveAccountProfile($id: String) {
    removeAccountProfile(_id: $id) {
      _id
      isSuccess
      message
    }
  }
`)

/**
 * Unlike the member fragment, this asks for the name and avatar of the user's own profile. The
 * user id, name and email address together are what the search for namesakes needs.
 */
export const GET_ACCOUNT_PROFILE_MEMBER_SHARED = graphql(`
  query GetAccountProfileMembersShared($accountProfileId: String!) {
    getAccountProfileMembersShared(accountProfileId: $accountProfileId) {
      emailAddress
      role
      state
      userProfileName
      inviterId
      userProfileAvatar
      userId
      relationShip
    }
  }
`)

export const ADD_ACCOUNT_PROFILE_PARTNER = graphql(`
  mutation AddAccountProfilePartner($accountProfileId: String!, $emailAddr: String!) {
    addAccountProfilePartner(accountProfileId: $accountProfileId, emailAddr: $emailAddr) {
      _id
      isSuccess
      message
    }
  }
`)

/**
 * The email address is required and the member id is not, so a member can also be removed by
 * address alone.
 */
export const REMOVE_ACCOUNT_PROFILE_PARTNER = graphql(`
  mutation RemoveAccountProfilePartner(
    $accountProfileId: String!
    $emailAddr: String!
    $memberId: String
  ) {
    removeAccountProfilePartner(
      accountProfileId: $accountProfileId
      emailAddr: $emailAddr
      memberId: $memberId
    ) {
      _id
      isSuccess
      message
    }
  }
`)

export const LEAVE_ACCOUNT_PROFILE_PARTNER = graphql(`
  mutation LeaveAccountProfilePartner($accountProfileId: String!, $emailAddr: String!) {
    leaveAccountProfilePartner(accountProfileId: $accountProfileId, emailAddr: $emailAddr) {
      _id
      isSuccess
      message
      statusCode
    }
  }
`)

/**
 * Returns only members, not the profile, so the answer is not enough to add the profile to the
 * app's list. The variables must keep the names of the fields in `Invitation`, which is spread
 * into them.
 */
export const ACCEPT_ACCOUNT_PROFILE_INVITATION = graphql(
  `
    mutation acceptAccountProfileInvitation(
      $accountProfileId: String!
      $isFromGlobalChat: Boolean
      $originChatId: String
    ) {
      acceptAccountProfileInvitation(
        accountProfileId: $accountProfileId
        isFromGlobalChat: $isFromGlobalChat
        originChatId: $originChatId
      ) {
        ...accountProfileMember
      }
    }
  `,
  [ACCOUNT_PROFILE_MEMBER],
)

/**
 * Takes the same variables as accepting, so that both can be sent from one `Invitation`.
 */
export const DECLINE_ACCOUNT_PROFILE_INVITATION = graphql(
  `
    mutation declineAccountProfileInvitation(
      $accountProfileId: String!
      $isFromGlobalChat: Boolean
      $originChatId: String
    ) {
      declineAccountProfileInvitation(
        accountProfileId: $accountProfileId
        isFromGlobalChat: $isFromGlobalChat
        originChatId: $originChatId
      ) {
        ...accountProfileMember
      }
    }
  `,
  [ACCOUNT_PROFILE_MEMBER],
)

/**
 * Returns the whole profile, which lets the app add it to the list and select it without loading
 * the list again.
 */
export const JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN = graphql(
  `
    mutation joinAccountProfilePartnerWithToken(
      $token: String!
      $emailAddr: String!
      $memberId: String!
    ) {
      joinAccountProfilePartnerWithToken(
        token: $token
        emailAddr: $emailAddr
        memberId: $memberId
      ) {
        ...accountProfile
      }
    }
  `,
  [ACCOUNT_PROFILE],
)
