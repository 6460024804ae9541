import { useEffect, useEffectEvent, useState } from 'react'
import { startCountDown } from '@/core/platform/backgroundTimer'

/** Counts whole seconds down to 0, also while nobody looks at the app. */
export function useCountDown(onEnd?: () => void) {
  const [run, setRun] = useState<{ seconds: number }>()
  const [secondsLeft, setSecondsLeft] = useState(0)

  const tick = useEffectEvent((left: number) => {
    setSecondsLeft(left)
    if (left === 0) onEnd?.()
  })

  useEffect(() => run && startCountDown(run.seconds, (left) => tick(left)), [run])

  const start = (seconds: number) => {
    setSecondsLeft(seconds)
    setRun({ seconds })
  }

  return { secondsLeft, start }
}
