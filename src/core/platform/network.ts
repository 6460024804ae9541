import { addEventListener, type NetInfoState } from '@react-native-community/netinfo'

export interface NetworkState {
  /** Whether the device is connected to a network, which may have no internet access. */
  isConnected: boolean
  /** False until it is known. */
  isInternetReachable: boolean
}

let currentState: NetworkState = { isConnected: false, isInternetReachable: false }
const listeners = new Set<(state: NetworkState) => void>()

addEventListener((state: NetInfoState) => {
  currentState = {
    isConnected: state.isConnected === true,
    isInternetReachable: state.isInternetReachable === true,
  }
  for (const listener of listeners) listener(currentState)
})

export function getNetworkState(): NetworkState {
  return currentState
}

/** Calls the listener when the network state changes. Returns a function that removes the listener. */
export function subscribeToNetwork(listener: (state: NetworkState) => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
