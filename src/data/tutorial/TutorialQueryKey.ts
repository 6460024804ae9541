/**
 * Builds the React Query cache keys for the two tutorial queries.
 */
export const TutorialQueryKey = {
  getListFeatureQueryKey: (keySearch: string) => ['getListFeature', keySearch] as const,
  getTutorialByFeatureId: ({ featureId }: { featureId: string }) =>
    ['getTutorialByFeatureId', { featureId }] as const,
}
