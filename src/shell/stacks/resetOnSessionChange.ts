import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native'
import type { RouteParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<RouteParams>,
  Action
>

const isSignedOut = ({ routeNames }: { routeNames: string[] }) =>
  routeNames.includes(AUTHENTICATE_ROUTE.SIGN_IN)

/**
 * Returns to the first screen when the user signs in or out. Otherwise, screens that exist in both states
 * would stay open, such as the sign-up form after signing up.
 */
export const resetOnSessionChange = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForRouteNamesChange: (state, options) =>
    isSignedOut(state) === isSignedOut(options)
      ? router.getStateForRouteNamesChange(state, options)
      : router.getInitialState(options),
})
