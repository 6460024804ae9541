import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { listenNetwork } from '@/core/platform/network'
import type { NetworkState } from '@/core/platform/networkState'

const report = ({ isConnected, isInternetReachable }: NetworkState) =>
  onlineManager.setOnline(isConnected && isInternetReachable)

/** Lets requests wait while the server cannot be reached. */
export function useOnlineManager() {
  useEffect(() => listenNetwork(report), [])
}
