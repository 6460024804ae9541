import { navigationRef } from './navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from './routes'

/** Some screens are in several stacks, and their way out depends on where they are shown. */
export const isMainStackShown = () =>
  navigationRef.getRootState()?.routeNames.includes(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB) ?? false
