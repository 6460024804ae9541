import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getNetworkState, type NetworkState, subscribeToNetwork } from '@/core/platform/network'

const updateOnlineState = ({ isConnected, isInternetReachable }: NetworkState) =>
  onlineManager.setOnline(isConnected && isInternetReachable)

/** Tells the query cache whether the device is online, so that it reloads old data after a reconnect. */
export function useOnlineManager() {
  useEffect(() => {
    updateOnlineState(getNetworkState())
    return subscribeToNetwork(updateOnlineState)
  }, [])
}
