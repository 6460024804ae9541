import { createStackNavigator } from '@react-navigation/stack'
import { menuStackNavigatorRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'
import { PanelNavigation, panelScreenOptions } from './PanelNavigation'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = panelScreenOptions()

/** The menu of a tablet with all that its rows lead to. What happens here leaves the app's own stack alone. */
export const MenuStack = () => (
  <PanelNavigation ref={menuStackNavigatorRef}>
    <Navigator initialRouteName={MAIN.MENU} screenOptions={screenOptions}>
      <Screen name={MAIN.MENU} component={screens.MenuScreen} options={{ headerShown: false }} />
      <Screen name={MAIN.ACCOUNT_SETTINGS} component={screens.AccountSettingsScreen} />
      <Screen name={MAIN.CHANGE_PASSWORD} component={screens.ChangePasswordScreen} />
      <Screen name={MAIN.NOTIFICATION} component={screens.NotificationScreen} />
      <Screen name={MAIN.REMIND_TRANSACTION} component={screens.RemindTransactionScreen} />
      <Screen
        name={MAIN.TUTORIALS_STATUS}
        component={screens.NotificationStatusScreen}
        initialParams={{ type: 'TUTORIALS' }}
      />
      <Screen
        name={MAIN.UPDATE_STATUS}
        component={screens.NotificationStatusScreen}
        initialParams={{ type: 'UPDATE' }}
      />
      <Screen
        name={MAIN.LANGUAGE}
        component={screens.LanguageScreen}
        initialParams={{ fromAuthStack: false }}
      />
      <Screen name={MAIN.HELP_AND_FEEDBACK} component={screens.HelpAndFeedbackScreen} />
      <Screen
        name={MAIN.LEGAL_POLICIES}
        component={screens.LegalPoliciesScreen}
        initialParams={{ unitControlIndexDefault: 0 }}
      />
      <Screen name={MAIN.RATING_APP} component={screens.RatingAppScreen} />
      <Screen name={MAIN.INFO} component={screens.InfoScreen} />
    </Navigator>
  </PanelNavigation>
)
