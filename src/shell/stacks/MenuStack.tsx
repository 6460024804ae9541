import { createStackNavigator } from '@react-navigation/stack'
import { menuStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'
import { getPanelScreenOptions, PanelNavigationContainer } from './PanelNavigationContainer'
import { renderMenuScreens } from './panelScreens'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = getPanelScreenOptions()

/** The menu on tablets, and the screens that it opens. They do not affect the main stack. */
export const MenuStack = () => (
  <PanelNavigationContainer ref={menuStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.MENU} screenOptions={screenOptions}>
      <Screen name={MAIN.MENU} component={screens.MenuScreen} options={{ headerShown: false }} />
      {renderMenuScreens()}
    </Navigator>
  </PanelNavigationContainer>
)
