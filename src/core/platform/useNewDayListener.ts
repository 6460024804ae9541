import { useEffect, useEffectEvent } from 'react'
import { subscribeToAppState } from './appState'

/**
 * The maximum time between two checks, in milliseconds. Timers do not run while a computer sleeps, so a single
 * timer until midnight could be hours late.
 */
const MAX_DELAY = 60_000

const getNextMidnight = (moment: Date) =>
  new Date(moment.getFullYear(), moment.getMonth(), moment.getDate() + 1).getTime()

/** Calls the listener at midnight, or when the app returns to the foreground on a new day. */
export function useNewDayListener(listener: () => void) {
  const handleNewDay = useEffectEvent(listener)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let midnight = getNextMidnight(new Date())

    const check = () => {
      clearTimeout(timer)
      if (Date.now() >= midnight) {
        midnight = getNextMidnight(new Date())
        handleNewDay()
      }
      timer = setTimeout(check, Math.min(midnight - Date.now(), MAX_DELAY))
    }
    check()
    const stopListening = subscribeToAppState(check)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [])
}
