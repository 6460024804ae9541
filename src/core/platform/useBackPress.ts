import { use, useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { ModalBackHandlersContext, useCanHandleBack } from './backHandlers'

/**
 * While active, the back button calls `onBack` instead of leaving the screen. If several components are active,
 * the latest one handles the press.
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
