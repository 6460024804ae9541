/** A picture on its way to the server is a file of this device, and nobody else could open that. */
export const publicAddress = (picture?: string | null) =>
  picture?.startsWith('http') ? picture : undefined
