/** Requests access to the microphone and, on iOS, to speech recognition. */
export async function requestSpeechPermission(): Promise<boolean> {
  const library: typeof import('expo-speech-recognition') = require('expo-speech-recognition')
  const { granted } = await library.ExpoSpeechRecognitionModule.requestPermissionsAsync()
  return granted
}
