import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import { BOTTOM_TAB, MAIN_BOTTOM_TAB_ROUTE, type RouteName } from './routes'

export type RouteParams = Record<string, unknown>

/** The root container, so that any code can open a screen: a hook, an overlay, a notification. */
export const navigationRef = createNavigationContainerRef<Partial<Record<string, RouteParams>>>()

const TABS: readonly string[] = Object.values(BOTTOM_TAB)

function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** A tab is reached through the screen that holds the tabs, from wherever the person is. */
function place(name: RouteName, params?: RouteParams) {
  return TABS.includes(name)
    ? { name: MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB, params: { screen: name, params } }
    : { name, params }
}

/** Opens a screen; opening a tab drops the screens above the tabs. */
export function navigate(name: RouteName, params: RouteParams = {}) {
  const target = place(name, params)
  dispatch(CommonActions.navigate(target.name, target.params, { pop: TABS.includes(name) }))
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** The replaced screen is gone: going back skips it. */
export function navigateReplace(name: RouteName, params: RouteParams = {}) {
  dispatch(StackActions.replace(name, params))
}

export function reset(
  name: RouteName = MAIN_BOTTOM_TAB_ROUTE.HOME_STACK.getName(),
  params?: RouteParams,
) {
  dispatch(CommonActions.reset({ index: 0, routes: [place(name, params)] }))
}
