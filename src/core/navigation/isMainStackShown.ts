import { navigationRef } from './navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from './routes'

/**
 * Whether the signed-in part of the app is shown. Screens that belong to several stacks use it to decide where
 * to go next.
 */
export const isMainStackShown = () =>
  navigationRef.getRootState()?.routeNames.includes(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) ?? false
