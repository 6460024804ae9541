import { use, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { BackPressesOfModal, useIsInFront } from './backPresses'

/** While it is active, the back button does this in place of leaving the screen or the modal; the latest comes first. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const ofModal = use(BackPressesOfModal)
  const isInFront = useIsInFront()
  const takePress = useEffectEvent(() => {
    if (!isInFront()) return false
    onBack()
    return true
  })

  useEffect(() => {
    if (!isActive) return
    if (ofModal) return ofModal.add(() => takePress())
    const listener = BackHandler.addEventListener('hardwareBackPress', () => takePress())
    return () => listener.remove()
  }, [isActive, ofModal])
}
