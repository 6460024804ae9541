/** Asks for the microphone and, on iOS, for the recognition of speech. */
export async function requestSpeechPermission(): Promise<boolean> {
  const { ExpoSpeechRecognitionModule } = await import('expo-speech-recognition')
  const { granted } = await ExpoSpeechRecognitionModule.requestPermissionsAsync()
  return granted
}
