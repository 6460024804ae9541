import { onlineManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => onlineManager.subscribe(listener)

/** Whether the device is online. Screens that failed to load use it to try again. */
export const useIsOnline = () => useSyncExternalStore(listen, () => onlineManager.isOnline())
