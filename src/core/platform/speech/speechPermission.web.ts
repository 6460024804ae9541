/** The browser asks by itself when a recognition starts. */
export async function requestSpeechPermission(): Promise<boolean> {
  return true
}
