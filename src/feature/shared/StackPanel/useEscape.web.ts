import { useEffect } from 'react'
import { pressBack } from '@/core/platform/useBackPress.web'

/** A dialog over the panel has the key for itself. */
function leave({ key }: KeyboardEvent) {
  if (key === 'Escape' && !document.querySelector('[aria-modal=true]')) pressBack()
}

/** While it is active, the key does what the back button does. */
export function useEscape(isActive: boolean) {
  useEffect(() => {
    if (!isActive) return
    addEventListener('keydown', leave)
    return () => removeEventListener('keydown', leave)
  }, [isActive])
}
