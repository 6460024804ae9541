/*
 * Renders the profile settings stack in its own navigation container, reachable through
 * `profileStackNavigatorRef`. The initial route is registered by `renderProfileScreens()`, so
 * removing PROFILE_SETTINGS there would leave this stack without its first screen.
 */
import { createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants'
import { profileStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import { getPanelScreenOptions, PanelNavigationContainer } from './PanelNavigationContainer'
import { renderProfileScreens } from './panelScreens'

const { Navigator } = createStackNavigator<RouteParams>()

/**
 * These colours go to the headers alone; the cards keep the background set in
 * `getPanelScreenOptions`.
 */
const screenOptions = getPanelScreenOptions({
  backgroundColor: COLORS.NEUTRAL0,
  textColor: COLORS.NEUTRAL100,
})

/** On tablets, the profile settings and their screens open in a panel with its own navigation history. */
export const ProfileStack = () => (
  <PanelNavigationContainer ref={profileStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.PROFILE_SETTINGS} screenOptions={screenOptions}>
      {renderProfileScreens()}
    </Navigator>
  </PanelNavigationContainer>
)
