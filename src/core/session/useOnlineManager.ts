import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getNetworkState, listenNetwork } from '@/core/platform/network'
import type { NetworkState } from '@/core/platform/networkState'

const report = ({ isConnected, isInternetReachable }: NetworkState) =>
  onlineManager.setOnline(isConnected && isInternetReachable)

/** Lets the query cache load again what is old when the connection comes back. */
export function useOnlineManager() {
  useEffect(() => {
    report(getNetworkState())
    return listenNetwork(report)
  }, [])
}
