import { useEffect, useEffectEvent, useState } from 'react'
import { startCountDown } from '@/core/platform/backgroundTimer'

/** Counts down in seconds. The countdown stays correct while the app is in the background. */
export function useCountDown(onEnd?: () => void) {
  const [countdown, setCountdown] = useState<{ seconds: number }>()
  const [secondsLeft, setSecondsLeft] = useState(0)

  const tick = useEffectEvent((left: number) => {
    setSecondsLeft(left)
    if (left === 0) onEnd?.()
  })

  useEffect(() => countdown && startCountDown(countdown.seconds, (left) => tick(left)), [countdown])

  const start = (seconds: number) => {
    setSecondsLeft(seconds)
    setCountdown({ seconds })
  }

  return { secondsLeft, start }
}
