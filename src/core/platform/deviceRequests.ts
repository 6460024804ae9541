interface DeviceRequest {
  name: string
  details?: unknown
}

declare global {
  /**
   * Requests to the device that a browser cannot fulfil, such as scheduling a notification. End-to-end tests
   * read them.
   */
  var deviceRequests: DeviceRequest[] | undefined
}

/** Records a request that a browser cannot fulfil, so that end-to-end tests can check it. */
export function recordDeviceRequest(name: string, details?: unknown) {
  globalThis.deviceRequests ??= []
  globalThis.deviceRequests.push({ name, details })
}
