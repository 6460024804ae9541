import { type RouteProp, useRoute } from '@react-navigation/native'

/** What the screen was opened with. A link or a plain press may leave any of it out. */
export function useRouteParams<Params extends object>(): Partial<Params> {
  const { params } = useRoute<RouteProp<Record<string, Partial<Params> | undefined>>>()
  return params ?? {}
}
