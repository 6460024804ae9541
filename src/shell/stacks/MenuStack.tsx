/*
 * Renders the menu's stack inside a separate navigation container, whose ref lets code outside the
 * panel check and move its history. The menu comes first; the screens opened from it are added by
 * calling `renderMenuScreens()` as a function, since a navigator accepts just screens, groups and
 * fragments as children, not a wrapping component.
 */
import { createStackNavigator } from '@react-navigation/stack'
import { menuStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'
import { getPanelScreenOptions, PanelNavigationContainer } from './PanelNavigationContainer'
import { renderMenuScreens } from './panelScreens'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = getPanelScreenOptions()

/** On tablets, the menu and its screens open in a panel with its own navigation history. */
export const MenuStack = () => (
  <PanelNavigationContainer ref={menuStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.MENU} screenOptions={screenOptions}>
      <Screen name={MAIN.MENU} component={screens.MenuScreen} options={{ headerShown: false }} />
      {renderMenuScreens()}
    </Navigator>
  </PanelNavigationContainer>
)
