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
 * Some screens are in the app's stack and in the one of the sign-in. Left alone, a stack takes them
 * over from the one before it, and who comes in by the sign-up form would find the form again.
 */
export const startAnew = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForRouteNamesChange: (state, options) =>
    isSignedOut(state) === isSignedOut(options)
      ? router.getStateForRouteNamesChange(state, options)
      : router.getInitialState(options),
})
