import { subscribeToAppState } from './appState'

/**
 * Runs `check` now, whenever the app becomes active, and after the delay that `check` returns. Stops when
 * `check` returns null.
 */
function keepChecking(check: () => number | null): () => void {
  let timeout: ReturnType<typeof setTimeout> | undefined
  const run = () => {
    clearTimeout(timeout)
    const delay = check()
    if (delay === null) stop()
    else timeout = setTimeout(run, delay)
  }
  const stopListening = subscribeToAppState((state) => {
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
 * Calls `onEnd` after a delay. Timers stop while the app is in the background. If the delay ends there, `onEnd`
 * is called when the app becomes active. Returns a function that stops the timer.
 */
export function startTimer(milliseconds: number, onEnd: () => void): () => void {
  const deadline = Date.now() + milliseconds
  return keepChecking(() => {
    const remaining = deadline - Date.now()
    if (remaining > 0) return remaining
    onEnd()
    return null
  })
}

/**
 * Calls `onTick` with the remaining seconds every second, down to 0. Returns a function that stops the
 * countdown.
 */
export function startCountDown(seconds: number, onTick: (secondsLeft: number) => void): () => void {
  const deadline = Date.now() + seconds * 1000
  let lastReported = seconds
  return keepChecking(() => {
    const remaining = Math.max(0, deadline - Date.now())
    const secondsLeft = Math.ceil(remaining / 1000)
    if (secondsLeft < lastReported) {
      lastReported = secondsLeft
      onTick(secondsLeft)
    }
    return secondsLeft === 0 ? null : remaining - (secondsLeft - 1) * 1000
  })
}
