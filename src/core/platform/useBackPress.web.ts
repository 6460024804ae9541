import { useEffect, useEffectEvent } from 'react'

const listeners: (() => void)[] = []

/** Answers whether somebody has taken the press. */
export function pressBack() {
  const latest = listeners.at(-1)
  latest?.()
  return latest !== undefined
}

/** The browser's form: `useBrowserBack` tells of its back button. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const act = useEffectEvent(onBack)

  useEffect(() => {
    if (!isActive) return
    const listener = () => act()
    listeners.push(listener)
    return () => void listeners.splice(listeners.indexOf(listener), 1)
  }, [isActive])
}
