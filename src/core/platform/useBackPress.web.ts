import { use, useEffect, useEffectEvent } from 'react'
import { BackPressesOfModal, createBackPresses, useIsInFront } from './backPresses'

const screenHandlers = createBackPresses()

export const pressBack = screenHandlers.press

/** Calls `onBack` instead of leaving the screen. `useBrowserBack` forwards the browser's back button. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const handlers = use(BackPressesOfModal) ?? screenHandlers
  const isInFront = useIsInFront()
  const handlePress = useEffectEvent(() => {
    if (!isInFront()) return false
    onBack()
    return true
  })

  useEffect(() => (isActive ? handlers.add(() => handlePress()) : undefined), [isActive, handlers])
}
