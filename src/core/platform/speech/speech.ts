import { Platform } from 'react-native'
import { requestSpeechPermission } from './speechPermission'

type Recogniser = typeof import('expo-speech-recognition')['ExpoSpeechRecognitionModule']

export type SpeechLocale = 'en-US' | 'vi-VN'

interface SpeechListener {
  /** What was heard so far; each text takes the place of the one before. */
  onPartial: (text: string) => void
  /** The last word on what was heard. If the recognition goes on, it begins a new text. */
  onFinal: (text: string) => void
  /** Why the recognition fails, such as "no-speech" or "network". Its end follows. */
  onError: (code: string) => void
  /** The recognition ended by itself: after a failure, and on Android after each pause. */
  onEnd: () => void
}

interface Recognition {
  isStopped: boolean
  ended: Promise<void>
  end: () => void
}

/** A device has one recogniser: the last to listen hears it, and then the one before again. */
let listeners: SpeechListener[] = []

let running: Recognition | undefined
/** Counts starts and stops, so that a start which had to wait knows whether it is still wanted. */
let latestWish = 0
let recogniser: Recogniser | undefined

function tell(report: (listener: SpeechListener) => void) {
  const listener = listeners.at(-1)
  if (listener && running && !running.isStopped) report(listener)
}

/** Loaded when it is used: the module fails while loading in an app that was built without it. */
function getRecogniser(): Recogniser {
  if (recogniser) return recogniser
  const library: typeof import('expo-speech-recognition') = require('expo-speech-recognition')
  recogniser = library.ExpoSpeechRecognitionModule
  recogniser.addListener('result', ({ isFinal, results }) => {
    const text = results[0]?.transcript ?? ''
    tell((listener) => (isFinal ? listener.onFinal(text) : listener.onPartial(text)))
  })
  recogniser.addListener('error', ({ error }) => tell((listener) => listener.onError(error)))
  recogniser.addListener('end', () => {
    const ended = running
    running = undefined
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

async function endRunning() {
  const recognition = running
  if (!recognition) return
  recognition.isStopped = true
  getRecogniser().abort()
  await recognition.ended
}

/** Some browsers have no recogniser. */
export const canHearSpeech = () =>
  Platform.OS !== 'web' ||
  'webkitSpeechRecognition' in globalThis ||
  'SpeechRecognition' in globalThis

/** Call the answer to stop listening. */
export function listenSpeech(listener: SpeechListener): () => void {
  listeners = [...listeners, listener]
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}

/** The user does not let the app listen. */
export class SpeechRefusedError extends Error {}

/**
 * Starts a recognition in place of a running one. Rejects where there is no recogniser or the user
 * refuses it. A start that is overtaken by a stop or by another start does nothing.
 */
export async function startSpeech(locale: SpeechLocale): Promise<void> {
  const wish = ++latestWish
  await endRunning()
  if (!(await requestSpeechPermission())) throw new SpeechRefusedError()
  if (wish !== latestWish) return
  running = createRecognition()
  try {
    getRecogniser().start({
      lang: locale,
      interimResults: true,
      maxAlternatives: 1,
      // Many of Android's recognisers hear one sentence at a time and must then be started anew.
      continuous: Platform.OS !== 'android',
    })
  } catch (error) {
    running = undefined
    throw error
  }
}

/** Ends the recognition, which reports nothing more. */
export async function stopSpeech(): Promise<void> {
  latestWish++
  await endRunning()
}
