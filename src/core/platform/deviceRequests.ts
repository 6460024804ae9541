interface DeviceRequest {
  name: string
  details?: unknown
}

declare global {
  /** Requests to the device that a browser cannot fulfil. End-to-end tests read them from the page. */
  var deviceRequests: DeviceRequest[] | undefined
}

/** Records a request that a browser cannot fulfil, so that end-to-end tests can check it. */
export function recordDeviceRequest(name: string, details?: unknown) {
  globalThis.deviceRequests ??= []
  globalThis.deviceRequests.push({ name, details })
}
