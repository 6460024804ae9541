/** Returns null, because the server does not support push messages to browsers. */
export async function getPushToken(): Promise<null> {
  return null
}
