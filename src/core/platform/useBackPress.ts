import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

/** While it is active, the back button does this in place of leaving the screen; the latest comes first. */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const act = useEffectEvent(onBack)

  useEffect(() => {
    if (!isActive) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      act()
      return true
    })
    return () => listener.remove()
  }, [isActive])
}
