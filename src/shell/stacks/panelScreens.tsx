import { createStackNavigator } from '@react-navigation/stack'
import type { RouteParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'

// On phones, these screens cover the tabs. On tablets, they open in a panel beside the home screen.

const { Screen } = createStackNavigator<RouteParams>()

/** Registers the screens that users open from the menu. */
export const renderMenuScreens = () => (
  <>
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
  </>
)

/** Registers the profile settings and the screens that users open from there. */
export const renderProfileScreens = () => (
  <>
    <Screen name={MAIN.PROFILE_SETTINGS} component={screens.ProfileSettingsScreen} />
    <Screen name={MAIN.PROFILE_SHARING} component={screens.ProfileSharingScreen} />
    <Screen
      name={MAIN.MAIN_CURRENCY}
      component={screens.CurrencyScreen}
      initialParams={{ isSelectProfile: false }}
    />
    <Screen name={MAIN.ADD_PARTNER} component={screens.AddPartnerScreen} />
  </>
)
