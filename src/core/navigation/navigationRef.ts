import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import type { ChatRouteParams, PlainRouteName, RouteName, RouteParams } from './routeParams'
import { BOTTOM_TAB, MAIN_BOTTOM_TAB_ROUTE } from './routes'

/** Params may only be left out where the screen can do without all of them. */
type ParamsOf<Name extends RouteName> = [Name] extends [PlainRouteName]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

/** The root container, so that any code can open a screen: a hook, an overlay, a notification. */
export const navigationRef = createNavigationContainerRef<RouteParams>()

/** The container of the chat, which has a stack of its own. */
export const chatNavigationRef = createNavigationContainerRef<ChatRouteParams>()

/** The containers of the panels that a tablet opens beside home. */
export const menuStackNavigatorRef = createNavigationContainerRef<RouteParams>()
export const profileStackNavigatorRef = createNavigationContainerRef<RouteParams>()

/** All of them, each with a stack of screens. */
export const containers = [
  navigationRef,
  chatNavigationRef,
  menuStackNavigatorRef,
  profileStackNavigatorRef,
]

/** Tells one set of screens in front from another. */
export const shownScreens = () =>
  containers.map((container) => container.isReady() && container.getCurrentRoute()?.key).join()

const TABS: readonly string[] = Object.values(BOTTOM_TAB)

function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** Drops every screen above the tabs, which stay as they are. */
const uncoverTabs = () => dispatch(StackActions.popTo(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB))

function open(name: RouteName, params: object = {}) {
  if (TABS.includes(name)) uncoverTabs()
  dispatch(CommonActions.navigate(name, params))
}

/** Opens a screen, a tab from wherever the person is. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  open(name, params)
}

/** Leaves the thread that is open in the chat. */
export function returnToMainChat() {
  if (chatNavigationRef.isReady() && chatNavigationRef.canGoBack()) {
    chatNavigationRef.dispatch(StackActions.popToTop())
  }
}

/** What the present screen shows may have changed: one that can reads it again. */
export const refreshPresentScreen = () => dispatch(CommonActions.setParams({ isRefresh: true }))

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Goes back to a screen; where there is none, it takes the place of the present one. */
export const returnTo = (name: PlainRouteName) =>
  dispatch(StackActions.popTo(name, undefined, { merge: true }))

/** The replaced screen is gone: going back skips it. */
export function navigateReplace<Name extends RouteName>(
  name: Name,
  ...[params = {}]: ParamsOf<Name>
) {
  dispatch(StackActions.replace(name, params))
}

/** Leaves nothing but the named screen to go back to. */
export function reset<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  if (name === MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) uncoverTabs()
  else if (TABS.includes(name)) open(name, params)
  else dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
