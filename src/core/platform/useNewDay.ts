import { useEffect, useEffectEvent } from 'react'
import { listenAppState } from './appState'

/** A timer stands still while a computer sleeps: it then comes this much late, and not by the whole night. */
const LONGEST_WAIT = 60_000

const midnightAfter = (moment: Date) =>
  new Date(moment.getFullYear(), moment.getMonth(), moment.getDate() + 1).getTime()

/** Tells the listener that a new day has begun; after a night in a pocket, on the way back to the app. */
export function useNewDay(listener: () => void) {
  const tell = useEffectEvent(listener)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let midnight = midnightAfter(new Date())

    const check = () => {
      clearTimeout(timer)
      if (Date.now() >= midnight) {
        midnight = midnightAfter(new Date())
        tell()
      }
      timer = setTimeout(check, Math.min(midnight - Date.now(), LONGEST_WAIT))
    }
    check()
    const stopListening = listenAppState(check)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [])
}
