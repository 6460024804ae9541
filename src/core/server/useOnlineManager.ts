import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getNetworkState, type NetworkState, subscribeToNetwork } from '@/core/platform/network'

const updateOnlineState = ({ isConnected, isInternetReachable }: NetworkState) =>
  onlineManager.setOnline(isConnected && isInternetReachable)

/** Reports the network state to the query cache, which reloads outdated data after a reconnect. */
export function useOnlineManager() {
  useEffect(() => {
    updateOnlineState(getNetworkState())
    return subscribeToNetwork(updateOnlineState)
  }, [])
}
