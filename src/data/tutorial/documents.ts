/*
 * Defines the two GraphQL queries for tutorials. One lists features by search text, language and
 * platform; the other loads the steps of one feature, along with their count.
 */
import { graphql } from '@/core/server/graphql'

export const LIST_FEATURE = graphql(`
  query getListFeature($keySearch: String, $language: String, $platforms: [String]) {
    getListFeature(keySearch: $keySearch, language: $language, platforms: $platforms) {
      _id
      featureName
      language
      description
      steps
      type
    }
  }
`)

export const TUTORIAL_BY_FEATURE_ID = graphql(`
  query GetTutorialByFeatureId($featureId: String!, $platforms: [String]) {
    getTutorialByFeatureId(featureId: $featureId, platforms: $platforms) {
      count
      tutorials {
        _id
        title
        step
        content
        attachments
      }
    }
  }
`)
