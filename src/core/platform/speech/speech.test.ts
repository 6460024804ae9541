/*
 * Drives the speech module with a fake recogniser whose events the tests emit by hand. Listeners
 * and the current recognition are module state that outlasts a test, so tests that listen also
 * unsubscribe, and `afterEach` stops what still runs.
 */
import { startSpeech, stopSpeech, subscribeToSpeech } from './speech'

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockListeners = new Map<string, (event: unknown) => void>()
const mockRecogniser = {
  addListener: (name: string, emitEvent: (event: unknown) => void) =>
    mockListeners.set(name, emitEvent),
  requestPermissionsAsync: async () => ({ granted: true }),
  start: jest.fn(),
  // The "end" event arrives asynchronously.
  abort: jest.fn(() => setTimeout(() => emitEvent('end'))),
}

jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockRecogniser }))

const emitEvent = (name: string, event?: unknown) => mockListeners.get(name)?.(event)

const emitResult = (transcript: string, isFinal = false) =>
  emitEvent('result', { isFinal, results: [{ transcript }] })

function listen() {
  const heard: string[] = []
  const stop = subscribeToSpeech({
    // One log keeps the order of the callbacks: partial text is plain, final text ends in a full
    // stop, and codes are in brackets.
    onPartial: (text) => heard.push(text),
    onFinal: (text) => heard.push(`${text}.`),
    onError: (code) => heard.push(`(${code})`),
    onEnd: () => heard.push('(end)'),
  })
  return { heard, stop }
}

afterEach(async () => {
  await stopSpeech()
  // Clears the recorded calls but keeps the implementation of `abort`, without which stopping
  // would wait forever for "end".
  jest.clearAllMocks()
})

it('notifies only the latest listener, and the previous one after it is removed', async () => {
  const main = listen()
  await startSpeech('en-US')
  emitResult('lunch')
  const thread = listen()
  emitResult('lunch five')
  thread.stop()
  emitResult('lunch five dollars', true)
  emitEvent('error', { error: 'no-speech' })
  emitEvent('end')
  expect(thread.heard).toEqual(['lunch five'])
  expect(main.heard).toEqual(['lunch', 'lunch five dollars.', '(no-speech)', '(end)'])
  main.stop()
})

it('does not notify listeners after recognition was stopped', async () => {
  const { heard, stop } = listen()
  await startSpeech('vi-VN')
  // Not awaited yet: the recognition is marked as stopped synchronously, so the result emitted
  // next is already dropped.
  const stopped = stopSpeech()
  emitResult('too late')
  await stopped
  expect(heard).toEqual([])
  stop()
})

it('does not start if it is stopped while starting', async () => {
  const starting = startSpeech('vi-VN')
  // Raises the request number while the start is still waiting, so the start finds itself outdated
  // and returns before reaching the recogniser.
  await stopSpeech()
  await starting
  expect(mockRecogniser.start).not.toHaveBeenCalled()
})

it('stops the running recognition before starting another', async () => {
  await startSpeech('en-US')
  await startSpeech('vi-VN')
  expect(mockRecogniser.abort).toHaveBeenCalledTimes(1)
  expect(mockRecogniser.start).toHaveBeenLastCalledWith(expect.objectContaining({ lang: 'vi-VN' }))
})
