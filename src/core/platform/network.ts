import { addEventListener, type NetInfoState } from '@react-native-community/netinfo'
import { useSyncExternalStore } from 'react'
import type { NetworkState } from './networkState'

let current: NetworkState = { isConnected: false, isInternetReachable: false }
const listeners = new Set<(state: NetworkState) => void>()

addEventListener((state: NetInfoState) => {
  current = {
    isConnected: state.isConnected === true,
    isInternetReachable: state.isInternetReachable === true,
  }
  for (const listener of listeners) listener(current)
})

export function getNetworkState(): NetworkState {
  return current
}

/** Reports every change from now on; call the answer to stop. */
export function listenNetwork(listener: (state: NetworkState) => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export function useNetworkState(): NetworkState {
  return useSyncExternalStore(listenNetwork, getNetworkState)
}
