import { graphql } from '@/core/server/graphql'
import { ACCOUNT_PROFILE } from '@/data/accountProfile/documents'

export const GET_FULL_USER_PROFILE = graphql(
  `
    query getFullUser($userId: String!) {
      getFullUser(userId: $userId) {
        _id
        language
        profile {
          name
          state
          hasPass
          profile_pic
          latestActiveAccountProfileId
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
  [ACCOUNT_PROFILE],
)

/** All that `ProfileInput` takes. */
export const GET_OWN_PROFILE = graphql(`
  query getOwnProfile($userId: String!) {
    getFullUser(userId: $userId) {
      profile {
        name
        state
        hasPass
        profile_pic
        latestActiveAccountProfileId
      }
    }
  }
`)

export const UPDATE_USER_INFO = graphql(`
  mutation updateUser($userId: String!, $language: String, $profile: ProfileInput) {
    updateUser(userId: $userId, language: $language, profile: $profile) {
      _id
    }
  }
`)
