import { Platform } from 'react-native'
import { requestSpeechPermission } from './speechPermission'

type Recogniser = typeof import('expo-speech-recognition')['ExpoSpeechRecognitionModule']

export type SpeechLocale = 'en-US' | 'vi-VN'

interface SpeechListener {
  /** Called with the text recognised so far, which replaces the text of the previous call. */
  onPartial: (text: string) => void
  /** Called with the final text. If recognition continues, the next call of `onPartial` begins a new text. */
  onFinal: (text: string) => void
  /** Called with an error code such as "no-speech" or "network", before `onEnd`. */
  onError: (code: string) => void
  /** Called when recognition ends by itself: after an error, and on Android after each pause. */
  onEnd: () => void
}

interface Recognition {
  isStopped: boolean
  ended: Promise<void>
  end: () => void
}

/** Only the last listener is notified, because the device has only one speech recogniser. */
let listeners: SpeechListener[] = []

let currentRecognition: Recognition | undefined
/** Incremented by every start and stop, so that a pending start can detect that it is outdated. */
let latestRequest = 0
let recogniser: Recogniser | undefined

function notifyListener(notify: (listener: SpeechListener) => void) {
  const listener = listeners.at(-1)
  if (listener && currentRecognition && !currentRecognition.isStopped) notify(listener)
}

/** Loads the library on demand, because importing it throws in builds without its native module. */
function getRecogniser(): Recogniser {
  if (recogniser) return recogniser
  const library: typeof import('expo-speech-recognition') = require('expo-speech-recognition')
  recogniser = library.ExpoSpeechRecognitionModule
  recogniser.addListener('result', ({ isFinal, results }) => {
    const text = results[0]?.transcript ?? ''
    notifyListener((listener) => (isFinal ? listener.onFinal(text) : listener.onPartial(text)))
  })
  recogniser.addListener('error', ({ error }) =>
    notifyListener((listener) => listener.onError(error)),
  )
  recogniser.addListener('end', () => {
    const ended = currentRecognition
    currentRecognition = undefined
    ended?.end()
    if (ended && !ended.isStopped) listeners.at(-1)?.onEnd()
  })
  return recogniser
}

function createRecognition(): Recognition {
  let end = () => {}
  const ended = new Promise<void>((resolve) => {
    end = resolve
  })
  return { isStopped: false, ended, end }
}

async function stopCurrent() {
  const recognition = currentRecognition
  if (!recognition) return
  recognition.isStopped = true
  getRecogniser().abort()
  await recognition.ended
}

/** Whether speech recognition is available. Some browsers do not support it. */
export const isSpeechSupported = () =>
  Platform.OS !== 'web' ||
  'webkitSpeechRecognition' in globalThis ||
  'SpeechRecognition' in globalThis

/** Adds a listener for recognised speech. Returns a function that removes it. */
export function subscribeToSpeech(listener: SpeechListener): () => void {
  listeners = [...listeners, listener]
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}

/** Thrown if the user denies access to the microphone or to speech recognition. */
export class SpeechPermissionError extends Error {}

/**
 * Starts speech recognition after stopping a running one. Rejects if recognition is not available or the user
 * denies access. Does nothing if `stopSpeech` or another `startSpeech` is called before recognition begins.
 */
export async function startSpeech(locale: SpeechLocale): Promise<void> {
  const request = ++latestRequest
  await stopCurrent()
  if (!(await requestSpeechPermission())) throw new SpeechPermissionError()
  if (request !== latestRequest) return
  currentRecognition = createRecognition()
  try {
    getRecogniser().start({
      lang: locale,
      interimResults: true,
      maxAlternatives: 1,
      // Many recognisers on Android only support one sentence at a time and must be restarted after it.
      continuous: Platform.OS !== 'android',
    })
  } catch (error) {
    currentRecognition = undefined
    throw error
  }
}

/** Stops speech recognition. Listeners are not notified any more. */
export async function stopSpeech(): Promise<void> {
  latestRequest++
  await stopCurrent()
}
