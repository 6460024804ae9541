import { createStackNavigator } from '@react-navigation/stack'
import { menuStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'
import { PanelNavigation, panelScreenOptions } from './PanelNavigation'
import { menuScreens } from './panelScreens'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = panelScreenOptions()

/** The menu on tablets, and the screens that it opens. They do not affect the main stack. */
export const MenuStack = () => (
  <PanelNavigation ref={menuStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.MENU} screenOptions={screenOptions}>
      <Screen name={MAIN.MENU} component={screens.MenuScreen} options={{ headerShown: false }} />
      {menuScreens()}
    </Navigator>
  </PanelNavigation>
)
