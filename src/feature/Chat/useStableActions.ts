import { useLayoutEffect, useRef, useState } from 'react'

type Actions = Record<string, (...given: never[]) => unknown>

/** Actions that never change and always do the latest: nothing is drawn again for them. */
export function useStableActions<Given extends Actions>(actions: Given): Given {
  const latest = useRef(actions)
  useLayoutEffect(() => {
    latest.current = actions
  })
  const [stable] = useState(() => {
    const follow =
      (name: string) =>
      (...given: never[]) =>
        latest.current[name]?.(...given)
    return Object.fromEntries(Object.keys(actions).map((name) => [name, follow(name)])) as Given
  })
  return stable
}
