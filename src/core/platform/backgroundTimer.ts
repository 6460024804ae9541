import { listenAppState } from './appState'

/** Runs `check` after each pause it asks for and whenever the app comes back; null ends it. */
function keepChecking(check: () => number | null): () => void {
  let timeout: ReturnType<typeof setTimeout> | undefined
  const run = () => {
    clearTimeout(timeout)
    const pause = check()
    if (pause === null) stop()
    else timeout = setTimeout(run, pause)
  }
  const stopListening = listenAppState((state) => {
    if (state === 'active') run()
  })
  const stop = () => {
    clearTimeout(timeout)
    stopListening()
  }
  run()
  return stop
}

/**
 * Calls back when the time has come. Systems stop the timers of an app that nobody looks at, so an
 * app that slept through the moment is called as soon as it is back. Call the answer to stop.
 */
export function startTimer(milliseconds: number, onEnd: () => void): () => void {
  const deadline = Date.now() + milliseconds
  return keepChecking(() => {
    const rest = deadline - Date.now()
    if (rest > 0) return rest
    onEnd()
    return null
  })
}

/** Reports the seconds left each time they change, down to 0. Call the answer to stop. */
export function startCountDown(seconds: number, onTick: (secondsLeft: number) => void): () => void {
  const deadline = Date.now() + seconds * 1000
  let shown = seconds
  return keepChecking(() => {
    const rest = Math.max(0, deadline - Date.now())
    const left = Math.ceil(rest / 1000)
    if (left < shown) {
      shown = left
      onTick(left)
    }
    return left === 0 ? null : rest - (left - 1) * 1000
  })
}
