import { use, useEffect, useEffectEvent } from 'react'
import { createBackHandlers, ModalBackHandlersContext, useCanHandleBack } from './backHandlers'

const screenHandlers = createBackHandlers()

export const runBackHandlers = screenHandlers.press

/**
 * While active, the browser's back button calls `onBack` instead of leaving the screen. `useBrowserBackButton`
 * forwards the press.
 */
export function useBackPress(isActive: boolean, onBack: () => void) {
  const handlers = use(ModalBackHandlersContext) ?? screenHandlers
  const canHandleBack = useCanHandleBack()
  const handlePress = useEffectEvent(() => {
    if (!canHandleBack()) return false
    onBack()
    return true
  })

  useEffect(() => (isActive ? handlers.add(() => handlePress()) : undefined), [isActive, handlers])
}
