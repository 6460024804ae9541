import { onlineManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => onlineManager.subscribe(listener)

/** Whether the device is online. Screens use this to reload after a failure. */
export const useIsOnline = () => useSyncExternalStore(listen, () => onlineManager.isOnline())
