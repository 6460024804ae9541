import { useRealm } from '@/core/database/RealmProvider'
import * as device from './tagsOnDevice'

/**
 * The tags that the device knows, which every profile on it shares. What the server knows has hooks of
 * its own: `useGetSuggestTagsByUserId` and `useGetTransactionsTagsFilter`.
 */
export function useTagAPI() {
  const realm = useRealm()
  return {
    createDefaultTagsRealm: () => device.createDefaultTagsRealm(realm),
    getSuggestTagsRealm: (search: device.TagSearch) => device.getSuggestTagsRealm(realm, search),
    addCustomTagRealm: (saved: device.SavedTags) => device.addCustomTagRealm(realm, saved),
    addOrUpdateTagPrioritiesRealm: (uses: device.TagUses) =>
      device.addOrUpdateTagPrioritiesRealm(realm, uses),
    getPriorityTagsRealm: () => device.getPriorityTagsRealm(realm),
  }
}
