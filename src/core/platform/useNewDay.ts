import { useEffect, useEffectEvent } from 'react'
import { listenAppState } from './appState'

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
      timer = setTimeout(check, midnight - Date.now())
    }
    check()
    const stopListening = listenAppState(check)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [])
}
