import { useLayoutEffect, useRef, useState } from 'react'

type Actions = Record<string, (...args: never[]) => unknown>

/**
 * Returns functions that always call the latest version of each action, but never change
 * themselves. Memoised components that receive them do not render again when an action changes.
 */
export function useStableCallbacks<Callbacks extends Actions>(actions: Callbacks): Callbacks {
  const latestActions = useRef(actions)
  useLayoutEffect(() => {
    latestActions.current = actions
  })
  const [stableActions] = useState(() => {
    const createForwarder =
      (name: string) =>
      (...args: never[]) =>
        latestActions.current[name]?.(...args)
    return Object.fromEntries(
      Object.keys(actions).map((name) => [name, createForwarder(name)]),
    ) as Callbacks
  })
  return stableActions
}
