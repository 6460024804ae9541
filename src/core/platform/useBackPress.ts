import { use, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { BackPressesOfModal } from './backPresses'

/** While it is active, the back button does this in place of leaving the screen or the modal; the latest comes first. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const ofModal = use(BackPressesOfModal)
  const act = useEffectEvent(onBack)

  useEffect(() => {
    if (!isActive) return
    if (ofModal) return ofModal.add(() => act())
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      act()
      return true
    })
    return () => listener.remove()
  }, [isActive, ofModal])
}
