import type { TutorialFeature } from '@/core/types/tutorial'
import { fuzzySearch } from '@/core/utils/fuzzySearch'

export interface FeatureGroup {
  /** What the members have in common: the kind of profile that they are for. */
  group: string
  items: TutorialFeature[]
}

/** What a search has left of the features, by their kind; a kind stands where its first member did. */
export function findFeatures(list: readonly TutorialFeature[], searchText: string): FeatureGroup[] {
  const groups = new Map<string, TutorialFeature[]>()
  for (const feature of fuzzySearch(list, searchText.trim(), ['featureName'])) {
    const members = groups.get(feature.type)
    if (members) members.push(feature)
    else groups.set(feature.type, [feature])
  }
  return [...groups].map(([group, items]) => ({ group, items }))
}
