import { focusManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => focusManager.subscribe(listener)

/** Whether the user is looking at the app, and not at another app or browser tab. */
export const useIsAppFocused = () => useSyncExternalStore(listen, () => focusManager.isFocused())
