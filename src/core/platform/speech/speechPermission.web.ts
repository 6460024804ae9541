/** Always returns true, because browsers ask for permission when recognition starts. */
export async function requestSpeechPermission(): Promise<boolean> {
  return true
}
