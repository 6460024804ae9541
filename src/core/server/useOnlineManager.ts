import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getNetworkState, listenNetwork, type NetworkState } from '@/core/platform/network'

const report = ({ isConnected, isInternetReachable }: NetworkState) =>
  onlineManager.setOnline(isConnected && isInternetReachable)

/** Lets the query cache load again what is old when the connection comes back. */
export function useOnlineManager() {
  useEffect(() => {
    report(getNetworkState())
    return listenNetwork(report)
  }, [])
}
