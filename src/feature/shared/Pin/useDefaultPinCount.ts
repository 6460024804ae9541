import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'

/**
 * Returns the number of default pins in the selected profile. While the pins are loading, the
 * screen shows as many placeholders.
 */
export function useDefaultPinCount() {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  return isGroup ? 4 : 7
}
