import { use, useEffect, useEffectEvent } from 'react'
import { BackPressesOfModal, createBackPresses, useIsInFront } from './backPresses'

const ofScreens = createBackPresses()

export const pressBack = ofScreens.press

/** The browser's form: `useBrowserBack` tells of its back button. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const backPresses = use(BackPressesOfModal) ?? ofScreens
  const isInFront = useIsInFront()
  const takePress = useEffectEvent(() => {
    if (!isInFront()) return false
    onBack()
    return true
  })

  useEffect(
    () => (isActive ? backPresses.add(() => takePress()) : undefined),
    [isActive, backPresses],
  )
}
