import { ResultCode, startActivityAsync } from 'expo-intent-launcher'

const RESULTS = 'android.speech.extra.RESULTS'

/**
 * Android's own dialog for one spoken sentence, in the language of the device. Rejects when the
 * user closes it or nothing was heard.
 */
export async function askSpeechDialog(): Promise<string> {
  const { resultCode, extra } = await startActivityAsync('android.speech.action.RECOGNIZE_SPEECH', {
    extra: { 'android.speech.extra.LANGUAGE_MODEL': 'free_form' },
  })
  const answer: { [RESULTS]?: string[] } = extra ?? {}
  const text = answer[RESULTS]?.[0]
  if (resultCode !== ResultCode.Success || !text) throw new Error('Nothing was heard')
  return text
}
