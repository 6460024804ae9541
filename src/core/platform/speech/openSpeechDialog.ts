import { ResultCode, startActivityAsync } from 'expo-intent-launcher'

const RESULTS = 'android.speech.extra.RESULTS'

/**
 * Opens Android's speech dialog and returns the recognised text, in the device's language. Rejects if the user
 * closes the dialog or nothing was recognised.
 */
export async function openSpeechDialog(): Promise<string> {
  const { resultCode, extra } = await startActivityAsync('android.speech.action.RECOGNIZE_SPEECH', {
    extra: { 'android.speech.extra.LANGUAGE_MODEL': 'free_form' },
  })
  const results: { [RESULTS]?: string[] } = extra ?? {}
  const text = results[RESULTS]?.[0]
  if (resultCode !== ResultCode.Success || !text) throw new Error('Nothing was heard')
  return text
}
