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
 * Resets the stack when the user signs in or out. Otherwise, the new stack would keep the routes that both
 * have. After signing up, for example, the user would see the sign-up form again.
 */
export const resetOnSessionChange = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForRouteNamesChange: (state, options) =>
    isSignedOut(state) === isSignedOut(options)
      ? router.getStateForRouteNamesChange(state, options)
      : router.getInitialState(options),
})
