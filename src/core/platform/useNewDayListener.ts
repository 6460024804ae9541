import { useEffect, useEffectEvent } from 'react'
import { subscribeToAppState } from './appState'

/**
 * The maximum time between two checks, in milliseconds. Timers do not run while a computer sleeps, so a single
 * timer until midnight could be hours late.
 */
const MAX_DELAY = 60_000

/** Returns the timestamp at which today begins. With `addedDays` 1, returns that of tomorrow. */
function getStartOfDay(addedDays = 0) {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + addedDays).getTime()
}

/**
 * Calls the listener at midnight, and when the device has moved to another time zone. If the app is in the background
 * then, calls it when the app returns to the foreground.
 */
export function useNewDayListener(listener: () => void) {
  const handleNewDay = useEffectEvent(listener)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let startOfDay = getStartOfDay()

    const check = () => {
      clearTimeout(timer)
      if (getStartOfDay() !== startOfDay) {
        startOfDay = getStartOfDay()
        handleNewDay()
      }
      timer = setTimeout(check, Math.min(getStartOfDay(1) - Date.now(), MAX_DELAY))
    }
    check()
    const stopListening = subscribeToAppState(check)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [])
}
