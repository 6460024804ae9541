import { NavigationContext } from '@react-navigation/native'
import { createContext, use } from 'react'

/** Those who wait for the back button and answer whether they take it; the latest comes first. */
export function createBackPresses() {
  const waiting: (() => boolean)[] = []
  return {
    add(takePress: () => boolean) {
      waiting.push(takePress)
      return () => void waiting.splice(waiting.indexOf(takePress), 1)
    },
    /** Answers whether somebody has taken the press. */
    press: () => waiting.findLast((takePress) => takePress()) !== undefined,
  }
}

type BackPresses = ReturnType<typeof createBackPresses>

/** The open modals have their turn before every screen. Only a browser needs this: a phone tells them itself. */
export const openModals = createBackPresses()

/** An open modal has the back button for itself and what stands in it. */
export const BackPressesOfModal = createContext<BackPresses | undefined>(undefined)

/** Tells whether the owner is in sight: a screen beneath another one keeps its keypad open, and takes no press. */
export function useIsInFront() {
  const screen = use(NavigationContext)
  const modal = use(BackPressesOfModal)
  return () => modal !== undefined || !screen || screen.isFocused()
}
