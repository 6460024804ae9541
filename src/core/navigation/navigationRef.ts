import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import { BOTTOM_TAB, MAIN_BOTTOM_TAB_ROUTE, type RouteName } from './routes'

export type RouteParams = Record<string, unknown>

/** The root container, so that any code can open a screen: a hook, an overlay, a notification. */
export const navigationRef = createNavigationContainerRef<Partial<Record<string, RouteParams>>>()

const TABS: readonly string[] = Object.values(BOTTOM_TAB)

function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** Drops every screen above the tabs, which stay as they are. */
const uncoverTabs = () => dispatch(StackActions.popTo(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB))

/** Opens a screen, a tab from wherever the person is. */
export function navigate(name: RouteName, params: RouteParams = {}) {
  if (TABS.includes(name)) uncoverTabs()
  dispatch(CommonActions.navigate(name, params))
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** The replaced screen is gone: going back skips it. */
export function navigateReplace(name: RouteName, params: RouteParams = {}) {
  dispatch(StackActions.replace(name, params))
}

/** Leaves nothing but the named screen to go back to. */
export function reset(
  name: RouteName = MAIN_BOTTOM_TAB_ROUTE.HOME_STACK.getName(),
  params?: RouteParams,
) {
  if (name === MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) uncoverTabs()
  else if (TABS.includes(name)) navigate(name, params)
  else dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
