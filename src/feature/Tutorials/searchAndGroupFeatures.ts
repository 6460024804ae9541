import type { TutorialFeature } from '@/core/types/tutorial'
import { fuzzySearch } from '@/core/utils/fuzzySearch'

export interface FeatureGroup {
  /** The type of profile that the features are for. */
  group: string
  items: TutorialFeature[]
}

/**
 * Searches the features by name, and groups them by type. The group with the best match comes
 * first.
 */
export function searchAndGroupFeatures(
  features: readonly TutorialFeature[],
  searchText: string,
): FeatureGroup[] {
  const groups = new Map<string, TutorialFeature[]>()
  for (const feature of fuzzySearch(features, searchText.trim(), ['featureName'])) {
    const group = groups.get(feature.type)
    if (group) group.push(feature)
    else groups.set(feature.type, [feature])
  }
  return [...groups].map(([group, items]) => ({ group, items }))
}
