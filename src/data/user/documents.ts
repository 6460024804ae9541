/*
 * Defines the GraphQL documents for reading and updating a user. The queries share one profile
 * fragment, so the fields that are read match those that an update has to send back.
 */
import { graphql } from '@/core/server/graphql'
import { ACCOUNT_PROFILE } from '@/data/accountProfile/documents'

/** All fields of `ProfileInput`, because an update must send all of them. */
const USER_PROFILE = graphql(`
  fragment userProfile on UserProfile @_unmask {
    name
    state
    hasPass
    profile_pic
    latestActiveAccountProfileId
  }
`)

export const GET_FULL_USER_PROFILE = graphql(
  `
    query getFullUser($userId: String!) {
      getFullUser(userId: $userId) {
        _id
        language
        profile {
          ...userProfile
        }
        emails {
          address
          verified
        }
        accountProfiles {
          ...accountProfile
        }
        isReadTutorial
      }
    }
  `,
  [USER_PROFILE, ACCOUNT_PROFILE],
)

/**
 * An update requests this first and lays the edited fields over the answer. A field missing from
 * the fragment would be missing from the update too.
 */
export const GET_OWN_PROFILE = graphql(
  `
    query getOwnProfile($userId: String!) {
      getFullUser(userId: $userId) {
        profile {
          ...userProfile
        }
      }
    }
  `,
  [USER_PROFILE],
)

/**
 * When only the profile was edited, `$language` is undefined and JSON leaves it out of the
 * request.
 */
export const UPDATE_USER_INFO = graphql(`
  mutation updateUser($userId: String!, $language: String, $profile: ProfileInput) {
    updateUser(userId: $userId, language: $language, profile: $profile) {
      _id
    }
  }
`)
