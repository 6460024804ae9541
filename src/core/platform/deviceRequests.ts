interface DeviceRequest {
  name: string
  details?: unknown
}

declare global {
  /** What the app asked for in vain since the page was opened; a journey reads it from the page. */
  var deviceRequests: DeviceRequest[] | undefined
}

/** Keeps a request that a page cannot fulfil. Nothing else happens: the caller promises nothing. */
export function keepRequest(name: string, details?: unknown) {
  globalThis.deviceRequests ??= []
  globalThis.deviceRequests.push({ name, details })
}
