import { focusManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => focusManager.subscribe(listener)

/** Whether the app is what the person has in front, and not another app or another tab of the browser. */
export const useIsInFront = () => useSyncExternalStore(listen, () => focusManager.isFocused())
