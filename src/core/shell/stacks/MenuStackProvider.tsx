/*
 * Shows the menu's own navigation stack in a panel at the left and keeps the store informed of it.
 * The panel reports opening and closing through `onChange`, which sets the flag in the store, and
 * that flag decides whether the back press is handled here.
 */
import { MenuProviderRef } from '@/components/overlays/references'
import { COLORS, CONTAINER_SIZE, normalize } from '@/core/constants'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowMenuStack } from '@/core/store/slices/dashboard'
import { StackPanel } from '@/feature/shared/StackPanel/StackPanel'
import { MenuStack, menuStackNavigatorRef } from './MenuStack'

/** The menu beside a tablet's home. */
export function MenuStackProvider() {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector(getShowMenuStack)

  // Back first leaves a screen within the menu; the panel closes once its stack has nothing to
  // return to.
  useBackPress(isOpen, () => {
    if (menuStackNavigatorRef.isReady() && menuStackNavigatorRef.canGoBack()) {
      menuStackNavigatorRef.goBack()
    } else {
      MenuProviderRef.current?.close()
    }
  })

  return (
    <StackPanel
      ref={MenuProviderRef}
      side="left"
      button={MENU_BUTTON}
      arrowColor={COLORS.PRIMARY70}
      onChange={(opens) => dispatch(onUpdateShowMenuStack(opens))}
    >
      <MenuStack />
    </StackPanel>
  )
}

const MENU_BUTTON = CONTAINER_SIZE.DASH_BOARD_PADDING + normalize(20)
