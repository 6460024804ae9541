import { useRealm } from '@/core/database/RealmProvider'
import { useRole } from '@/core/session/useRole'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { hasSucceeded } from '@/data/shared/hasSucceeded'
import {
  createPinPageItem,
  deletePinPageRealmItem,
  type NewPin,
  updatePinPageRealmItem,
} from './pinsOnDevice'
import { useCreatePinPageAPI } from './useCreatePinPageAPI'
import { useRemovePinPageAPI } from './useRemovePinPageAPI'
import { useUpdatePinPageAPI } from './useUpdatePinPageAPI'

/**
 * Returns functions that create, update and remove pins of the selected profile, on the device or on the server. They
 * resolve to whether they succeeded, and show their own error messages. With `showsOverlay`, updates show the loading
 * overlay.
 */
export function usePinPageAPI({ showsOverlay = false } = {}) {
  const realm = useRealm()
  const { isPaidRole } = useRole()
  const { mutateAsync: create } = useCreatePinPageAPI()
  const { mutateAsync: update } = useUpdatePinPageAPI({ showsOverlay })
  const { mutateAsync: remove } = useRemovePinPageAPI()

  return {
    createPinPage: (pin: NewPin) =>
      isPaidRole
        ? hasSucceeded(create({ ...pin, accountProfileId: getSelectedProfileId() }))
        : createPinPageItem(realm, pin),
    /** `pin` is the pin as the editor loaded it. */
    updatePinPage: (pin: PinnedPage, changes: Partial<NewPin>) =>
      isPaidRole
        ? hasSucceeded(update({ _id: pin._id, changes, read: pin }))
        : updatePinPageRealmItem(realm, pin._id, changes),
    removePinPage: (id: string) =>
      isPaidRole ? hasSucceeded(remove(id)) : deletePinPageRealmItem(realm, id),
  }
}
