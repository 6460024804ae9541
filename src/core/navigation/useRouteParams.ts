import { useRoute } from '@react-navigation/native'
import type { ChatRouteParams, RouteParams } from './routeParams'

type AllRouteParams = RouteParams & ChatRouteParams

/** What the screen was opened with. A screen of several routes names them all. */
export function useRouteParams<Name extends keyof AllRouteParams>(): Readonly<
  AllRouteParams[Name]
> {
  const { params = {} } = useRoute()
  return params as AllRouteParams[Name]
}
