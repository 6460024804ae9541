export interface NetworkState {
  /** The device has a network; whether that leads anywhere is another matter. */
  isConnected: boolean
  /** False also as long as it is not known. */
  isInternetReachable: boolean
}
