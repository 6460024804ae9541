import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import type { ChatRouteParams, RouteName, RouteNameWithoutParams, RouteParams } from './routeParams'
import { BOTTOM_TAB, MAIN_BOTTOM_TAB_ROUTE } from './routes'

/** The params argument of a route. It is optional if none of the route's params are required. */
type ParamsArgument<Name extends RouteName> = [Name] extends [RouteNameWithoutParams]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

/** The root navigation container. Functions outside components use this ref to navigate. */
export const navigationRef = createNavigationContainerRef<RouteParams>()

/** The navigation container of the chat, which has its own stack. */
export const chatNavigationRef = createNavigationContainerRef<ChatRouteParams>()

/** The navigation containers of the panels that tablets show next to the home screen. */
export const menuStackNavigatorRef = createNavigationContainerRef<RouteParams>()
export const profileStackNavigatorRef = createNavigationContainerRef<RouteParams>()

/** All navigation containers of the app. */
export const navigationContainers = [
  navigationRef,
  chatNavigationRef,
  menuStackNavigatorRef,
  profileStackNavigatorRef,
]

/** Returns the route keys of all visible screens as one string, which changes whenever the user navigates. */
export const getShownScreenKeys = () =>
  navigationContainers
    .map((container) => container.isReady() && container.getCurrentRoute()?.key)
    .join()

const TABS: readonly string[] = Object.values(BOTTOM_TAB)

function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** Closes all screens above the tabs. */
const popToTabs = () => dispatch(StackActions.popTo(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB))

function open(name: RouteName, params: object = {}) {
  if (TABS.includes(name)) popToTabs()
  dispatch(CommonActions.navigate(name, params))
}

/** Opens a screen. Opening a tab also closes the screens above the tabs. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  open(name, params)
}

/** Closes the thread that is open in the chat. */
export function returnToMainChat() {
  if (chatNavigationRef.isReady() && chatNavigationRef.canGoBack()) {
    chatNavigationRef.dispatch(StackActions.popToTop())
  }
}

/** Makes the current screen reload its data, if the screen supports the `isRefresh` param. */
export const refreshCurrentScreen = () => dispatch(CommonActions.setParams({ isRefresh: true }))

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Goes back to a screen. If it is not in the stack, it replaces the current screen. */
export const goBackTo = (name: RouteNameWithoutParams) =>
  dispatch(StackActions.popTo(name, undefined, { merge: true }))

/** Replaces the current screen, so that going back skips it. */
export function navigateReplace<Name extends RouteName>(
  name: Name,
  ...[params = {}]: ParamsArgument<Name>
) {
  dispatch(StackActions.replace(name, params))
}

/** Opens a screen and clears the history, so that the user cannot go back. */
export function reset<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (name === MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) popToTabs()
  else if (TABS.includes(name)) open(name, params)
  else dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
