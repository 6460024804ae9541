import { createContext } from 'react'

/** Those who wait for the back button; the latest comes first. */
export function createBackPresses() {
  const waiting: (() => void)[] = []
  return {
    add(onBack: () => void) {
      waiting.push(onBack)
      return () => void waiting.splice(waiting.indexOf(onBack), 1)
    },
    /** Answers whether somebody has taken the press. */
    press() {
      const latest = waiting.at(-1)
      latest?.()
      return latest !== undefined
    },
  }
}

type BackPresses = ReturnType<typeof createBackPresses>

/** An open modal has the back button for itself and what stands in it. */
export const BackPressesOfModal = createContext<BackPresses | undefined>(undefined)
