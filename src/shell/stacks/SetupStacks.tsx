/*
 * Defines a small navigator for each setup step: language, profile, currency and synchronization.
 * None names an initial route, so the first screen declared is the one that opens. The params tell
 * shared screens that they run during setup rather than from the settings.
 */
import { createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE, PROFILE_STACK } from '@/core/navigation/routes'
import { useReloadProfileList } from '@/data/accountProfile/useReloadProfileList'
import * as screens from '@/shell/screens'
import { createHeaderRenderer } from './createHeaderRenderer'
import { stackPresets } from './stackPresets'

// New users complete these steps before they see the home screen. Each step has its own stack of screens.

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = { ...stackPresets.default, header: createHeaderRenderer(COLORS.HEADER) }

/**
 * The menu registers the same screen with `fromAuthStack: false`, so the screen can tell the two
 * uses apart.
 */
export function LanguageStack() {
  return (
    <Navigator screenOptions={screenOptions}>
      <Screen
        name={AUTHENTICATE_ROUTE.LANGUAGE}
        component={screens.LanguageScreen}
        initialParams={{ fromAuthStack: true }}
      />
    </Navigator>
  )
}

/**
 * ADD_PROFILE must stay first, because the order decides which screen opens. It hides the shared
 * header, while the legal policies opened on top of it show it.
 */
export function ProfileStack() {
  useReloadProfileList()

  return (
    <Navigator screenOptions={screenOptions}>
      <Screen
        name={PROFILE_STACK.ADD_PROFILE}
        component={screens.AddProfileScreen}
        options={{ headerShown: false }}
        initialParams={{ isChat: false, isSelectProfile: true }}
      />
      <Screen name={MAIN_BOTTOM_TAB_ROUTE.LEGAL_POLICIES} component={screens.LegalPoliciesScreen} />
    </Navigator>
  )
}

export function CurrencyStack() {
  return (
    <Navigator screenOptions={screenOptions}>
      <Screen
        name={AUTHENTICATE_ROUTE.CURRENCY}
        component={screens.CurrencyScreen}
        initialParams={{ isSelectProfile: false, fromAuthStack: true }}
      />
    </Navigator>
  )
}

/**
 * Uses the `noAnimation` preset instead of the shared options, so this step has no header and no
 * back gesture.
 */
export function SyncTrialUserStack() {
  return (
    <Navigator screenOptions={stackPresets.noAnimation}>
      <Screen
        name={MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION}
        component={screens.SynchronizationScreen}
      />
    </Navigator>
  )
}
