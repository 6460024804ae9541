/*
 * Registers the screens of the signed-in app in one stack navigator and runs the hooks that belong
 * to the session as a whole. The tabs are the initial route, and other screens open above them.
 * Shared options apply first, and a screen's own `options` override them. `handleNavigationReady`
 * navigates to some of these routes by name, so they must stay registered here: `Navigation`
 * silently ignores requests for unknown screens.
 */
import { createStackNavigator } from '@react-navigation/stack'
import { COLORS, DeviceScale } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE as MAIN } from '@/core/navigation/routes'
import { useUserTracker } from '@/data/accountProfile/useUserTracker'
import { useUpdateExchangeRates } from '@/data/exchangeRate/useUpdateExchangeRates'
import { useRescheduleReminderForNewUser } from '@/data/notification/useRescheduleReminderForNewUser'
import * as screens from '@/shell/screens'
import { BottomTab } from '@/shell/tabs/BottomTab'
import { useAskToMoveGuestRecords } from '@/shell/useAskToMoveGuestRecords'
import { createHeaderRenderer } from './createHeaderRenderer'
import { renderMenuScreens, renderProfileScreens } from './panelScreens'
import { resetOnSessionChange } from './resetOnSessionChange'
import { stackPresets } from './stackPresets'

/**
 * Created once, outside the component. A navigator created during rendering would be a new
 * component type each time, so React would remount all screens and lose their state. `RouteParams`
 * lets TypeScript check the route names and parameters.
 */
const { Navigator, Screen } = createStackNavigator<RouteParams>()

/**
 * `header` comes after the spread, so it replaces a header that the preset may contain.
 */
const screenOptions = { ...stackPresets.default, header: createHeaderRenderer(COLORS.HEADER) }
const noHeader = { headerShown: false }
/**
 * Start values for screens that can be opened with or without a pin. React Navigation merges
 * `initialParams` with the parameters of the `navigate` call, which win, so these screens can read
 * both fields even if the caller passes none.
 */
const noPin = { pinPageId: '', pinPageData: null }

/** The screens of the signed-in app: the tabs, and all screens that open on top of them. */
export function AppStack() {
  // These hooks are called here and not in a screen, so that they run as long as the stack is
  // mounted, whichever screen is on top.
  useUserTracker()
  useRescheduleReminderForNewUser()
  useUpdateExchangeRates()
  useAskToMoveGuestRecords()

  // `renderMenuScreens` and `renderProfileScreens` are called as functions and not used as
  // components, because a navigator accepts only screens, groups and fragments as children. The
  // sign-up, password and e-mail screens use `AUTHENTICATE_ROUTE` names but are needed here too:
  // for example, a guest signs up with `isUpgrade` set to true.
  return (
    <Navigator
      initialRouteName={MAIN.MAIN_BOTTOM_TAB}
      screenOptions={screenOptions}
      UNSTABLE_router={resetOnSessionChange}
    >
      <Screen name={MAIN.MAIN_BOTTOM_TAB} component={BottomTab} options={noHeader} />
      <Screen name={MAIN.QUICK_PINS} component={screens.QuickPinsScreen} />
      <Screen
        name={MAIN.ADD_PROFILE}
        component={screens.AddProfileScreen}
        options={noHeader}
        initialParams={{ isChat: false }}
      />
      <Screen name={MAIN.MENU} component={screens.MenuScreen} options={stackPresets.inverted} />
      {renderMenuScreens()}
      <Screen
        name={MAIN.TRANSACTION_DETAIL}
        component={screens.TransactionDetailScreen}
        options={noHeader}
        initialParams={{ id: '', ...noPin, isChat: false }}
      />
      <Screen name={MAIN.TRANSACTION_CRUD} component={screens.TransactionCRUDScreen} />
      <Screen
        name={AUTHENTICATE_ROUTE.SIGN_UP}
        component={screens.SignUpScreen}
        initialParams={{ isUpgrade: true }}
      />
      <Screen
        name={AUTHENTICATE_ROUTE.PASSWORD_RECOVERY}
        component={screens.PasswordRecoveryScreen}
      />
      <Screen name={MAIN.MAIN_UPDATE_PASS} component={screens.UpdatePasswordScreen} />
      <Screen name={AUTHENTICATE_ROUTE.EMAIL_VERIFY} component={screens.EmailVerifyScreen} />
      <Screen
        name={AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS}
        component={screens.EmailVerifyStatusScreen}
        options={noHeader}
        initialParams={{ meteorToken: '' }}
      />
      <Screen
        name={MAIN.PIN_PAGE}
        component={screens.PinPageScreen}
        initialParams={{ pinPageData: null, screen: null, filters: null, sort: null }}
      />
      <Screen
        name={MAIN.MAIN_SYNCHRONIZATION}
        component={screens.SynchronizationScreen}
        // On phones, the screen renders its own header.
        options={{ headerShown: DeviceScale.isTablet() }}
      />
      <Screen name={MAIN.CURRENCY_SETTING} component={screens.CurrencySettingScreen} />
      {renderProfileScreens()}
      <Screen
        name={MAIN.JARS_BUDGETING_MANAGEMENT}
        component={screens.JarsBudgetManagementScreen}
      />
      <Screen name={MAIN.EXCHANGE_RATE} component={screens.ExchangeRateScreen} />
      <Screen name={MAIN.TUTORIAL} component={screens.TutorialsScreen} />
      <Screen
        name={MAIN.TUTORIAL_DETAIL}
        component={screens.TutorialDetailScreen}
        options={noHeader}
        initialParams={noPin}
      />
      <Screen
        name={MAIN.LOW_BUDGET_WARNING}
        component={screens.LowBudgetWarningScreen}
        options={noHeader}
        initialParams={noPin}
      />
      <Screen
        name={MAIN.INCOME_AUTO_SPLIT}
        component={screens.IncomeAutoSplitScreen}
        options={noHeader}
        initialParams={noPin}
      />
      <Screen
        name={MAIN.CONGRATULATION}
        component={screens.CongratulationScreen}
        options={noHeader}
        initialParams={{ myOnPress: () => {}, description: null }}
      />
      <Screen name={MAIN.FORCE_UPDATE} component={screens.ForceUpdateScreen} />
    </Navigator>
  )
}
