import { useRealm } from '@/core/database/RealmProvider'
import * as device from './tagsOnDevice'

/**
 * Returns the operations for the tags on the device, which all of its profiles share. Tags on the server are loaded
 * by `useGetSuggestTagsByUserId` and `useGetTransactionsTagsFilter`.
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
