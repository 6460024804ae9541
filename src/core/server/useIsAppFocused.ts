import { focusManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => focusManager.subscribe(listener)

/** Whether the app is in the foreground, and not another app or browser tab. */
export const useIsAppFocused = () => useSyncExternalStore(listen, () => focusManager.isFocused())
