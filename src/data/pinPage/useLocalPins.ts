import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { getPinsUnpaidUser } from './pinsOnDevice'

/** Returns the pins of the selected profile that are stored on the device. Re-renders when they change. */
export function useLocalPins() {
  const { tText } = useTranslate()
  const profileId = String(useAppSelector(getSelectedAccountProfileId))
  return getPinsUnpaidUser(useRealmQuery(PinPagesCollection), profileId, tText)
}
