import { use, useEffect, useEffectEvent } from 'react'
import { BackPressesOfModal, createBackPresses } from './backPresses'

const ofScreens = createBackPresses()

export const pressBack = ofScreens.press

/** The browser's form: `useBrowserBack` tells of its back button. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const backPresses = use(BackPressesOfModal) ?? ofScreens
  const act = useEffectEvent(onBack)

  useEffect(() => (isActive ? backPresses.add(() => act()) : undefined), [isActive, backPresses])
}
