import { useRealm } from '@/core/database/RealmProvider'
import * as device from './tagsOnDevice'

/**
 * Returns functions that load and save the tags on the device, which all profiles on the device share. The hooks for
 * tags on the server are `useGetSuggestTagsByUserId` and `useGetTransactionsTagsFilter`.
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
