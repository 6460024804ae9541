import { ProfileProviderRef } from '@/components/overlays/references'
import { COLORS, CONTAINER_SIZE, normalize } from '@/core/constants'
import { profileStackNavigatorRef } from '@/core/navigation/navigationRef'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { StackPanel } from '@/feature/shared/StackPanel/StackPanel'
import { ProfileStack } from './ProfileStack'
import { useStackPanel } from './useStackPanel'

/** The settings of the selected profile, beside a tablet's home. */
export function ProfileStackProvider() {
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const isOpen = useStackPanel({
    reference: ProfileProviderRef,
    navigator: profileStackNavigatorRef,
    getIsOpen: getShowProfileStack,
    setIsOpen: onUpdateShowProfileStack,
  })

  return (
    <StackPanel isOpen={isOpen} side="right" button={PROFILE_BUTTON} arrowColor={COLORS.NEUTRAL0}>
      {/* What a screen was left with belongs to its profile: another one starts anew. */}
      <ProfileStack key={profileId} />
    </StackPanel>
  )
}

const PROFILE_BUTTON = CONTAINER_SIZE.DASH_BOARD_PADDING + normalize(16)
