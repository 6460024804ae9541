import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'

/** Returns how many default pins the selected profile has, so that their placeholders fill as many rows. */
export function useDefaultPinCount() {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  return isGroup ? 4 : 7
}
