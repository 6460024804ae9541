import { addEventListener, type NetInfoState } from '@react-native-community/netinfo'

export interface NetworkState {
  /** The device has a network; whether that leads anywhere is another matter. */
  isConnected: boolean
  /** False also as long as it is not known. */
  isInternetReachable: boolean
}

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
