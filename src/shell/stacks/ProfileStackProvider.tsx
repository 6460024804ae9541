import { ProfileProviderRef } from '@/components/overlays/references'
import { COLORS, CONTAINER_SIZE, normalize } from '@/core/constants'
import { profileStackNavigatorRef } from '@/core/navigation/navigationRef'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { TabletPanel } from '@/feature/shared/TabletPanel/TabletPanel'
import { ProfileStack } from './ProfileStack'
import { useTabletPanel } from './useTabletPanel'

/** On tablets, shows the settings of the selected profile in a panel beside the home screen. */
export function ProfileStackProvider() {
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const isOpen = useTabletPanel({
    reference: ProfileProviderRef,
    navigator: profileStackNavigatorRef,
    getIsOpen: getShowProfileStack,
    setIsOpen: onUpdateShowProfileStack,
  })

  return (
    <TabletPanel
      isOpen={isOpen}
      side="right"
      buttonOffset={PROFILE_BUTTON_POSITION}
      arrowColor={COLORS.NEUTRAL0}
    >
      {/* The key resets the screens when another profile is selected. */}
      <ProfileStack key={profileId} />
    </TabletPanel>
  )
}

const PROFILE_BUTTON_POSITION = CONTAINER_SIZE.DASH_BOARD_PADDING + normalize(16)
