/*
 * Connects the menu's open flag in the store to the panel that displays `MenuStack`. The hook gets
 * the same navigator ref that `MenuStack` attaches to its container, so the back button acts on
 * the history the user sees.
 */
import { MenuProviderRef } from '@/components/overlays/references'
import { COLORS, CONTAINER_SIZE, normalize } from '@/core/constants'
import { menuStackNavigatorRef } from '@/core/navigation/navigationRef'
import { getShowMenuStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowMenuStack } from '@/core/store/slices/dashboard'
import { TabletPanel } from '@/feature/shared/TabletPanel/TabletPanel'
import { MenuStack } from './MenuStack'
import { useTabletPanel } from './useTabletPanel'

/** On tablets, shows the menu in a panel beside the home screen. */
export function MenuStackProvider() {
  const isOpen = useTabletPanel({
    reference: MenuProviderRef,
    navigator: menuStackNavigatorRef,
    getIsOpen: getShowMenuStack,
    setIsOpen: onUpdateShowMenuStack,
  })

  return (
    <TabletPanel
      isOpen={isOpen}
      side="left"
      buttonOffset={MENU_BUTTON_POSITION}
      arrowColor={COLORS.PRIMARY70}
    >
      <MenuStack />
    </TabletPanel>
  )
}

/**
 * Declared below the component but read only while rendering, after the module has loaded. Reading
 * it earlier, at module level, would throw.
 */
const MENU_BUTTON_POSITION = CONTAINER_SIZE.DASH_BOARD_PADDING + normalize(20)
