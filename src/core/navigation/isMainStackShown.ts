import { navigationRef } from './navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from './routes'

/**
 * Whether the signed-in part of the app is visible. Some screens exist before and after signing in, and use
 * this to decide which screen follows.
 */
export const isMainStackShown = () =>
  navigationRef.getRootState()?.routeNames.includes(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) ?? false
