import { use, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { ModalBackHandlersContext, useCanHandleBack } from './backHandlers'

/**
 * Calls `onBack` instead of leaving the screen when the back button is pressed. The latest active handler has
 * priority.
 */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const modalHandlers = use(ModalBackHandlersContext)
  const canHandleBack = useCanHandleBack()
  const handlePress = useEffectEvent(() => {
    if (!canHandleBack()) return false
    onBack()
    return true
  })

  useEffect(() => {
    if (!isActive) return
    if (modalHandlers) return modalHandlers.add(() => handlePress())
    const listener = BackHandler.addEventListener('hardwareBackPress', () => handlePress())
    return () => listener.remove()
  }, [isActive, modalHandlers])
}
