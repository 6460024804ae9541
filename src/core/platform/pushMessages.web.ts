/** Pages get no push messages from our server. */
export async function getPushToken(): Promise<null> {
  return null
}
