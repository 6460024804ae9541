import { createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants'
import { profileStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import { PanelNavigation, panelScreenOptions } from './PanelNavigation'
import { profileScreens } from './panelScreens'

const { Navigator } = createStackNavigator<RouteParams>()

const screenOptions = panelScreenOptions({
  backgroundColor: COLORS.NEUTRAL0,
  textColor: COLORS.NEUTRAL100,
})

/** The profile settings on tablets, and the screens that they open. */
export const ProfileStack = () => (
  <PanelNavigation ref={profileStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.PROFILE_SETTINGS} screenOptions={screenOptions}>
      {profileScreens()}
    </Navigator>
  </PanelNavigation>
)
