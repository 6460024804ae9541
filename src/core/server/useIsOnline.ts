import { onlineManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const listen = (listener: () => void) => onlineManager.subscribe(listener)

/** Whether there is a connection; a screen that could not load asks again when it is back. */
export const useIsOnline = () => useSyncExternalStore(listen, () => onlineManager.isOnline())
