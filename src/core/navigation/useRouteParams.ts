import { useRoute } from '@react-navigation/native'
import type { ChatRouteParams, RouteParams } from './routeParams'

type AllRouteParams = RouteParams & ChatRouteParams

/** Returns the params of the current route. A screen with several routes passes a union of their names. */
export function useRouteParams<Name extends keyof AllRouteParams>(): Readonly<
  AllRouteParams[Name]
> {
  const { params = {} } = useRoute()
  return params as AllRouteParams[Name]
}
