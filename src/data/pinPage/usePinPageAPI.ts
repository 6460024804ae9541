import { useRealm } from '@/core/database/RealmProvider'
import { create5DefaultPinPages } from './create5DefaultPinPages'
import * as device from './pinsOnDevice'

/**
 * The pins of a profile on the device. Those of the server's profiles have hooks of their own:
 * `useGetPinPagesAPI`, `useCreatePinPageAPI`, `useUpdatePinPageAPI` and `useRemovePinPageAPI`.
 */
export function usePinPageAPI() {
  const realm = useRealm()
  return {
    getPinPageListRealm: () => device.getPinPageListRealm(realm),
    getPinsUnpaidUser: () => device.getPinsUnpaidUser(realm),
    create5DefaultPinPages: (userId: string) => create5DefaultPinPages(realm, userId),
    createPinPageItem: (pin: device.NewPin) => device.createPinPageItem(realm, pin),
    updatePinPageRealmItem: (id: string, changes: Partial<device.NewPin>) =>
      device.updatePinPageRealmItem(realm, id, changes),
    deletePinPageRealmItem: (id: string) => device.deletePinPageRealmItem(realm, id),
  }
}
