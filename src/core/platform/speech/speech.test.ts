import { listenSpeech, startSpeech, stopSpeech } from './speech'

const mockReports = new Map<string, (event: unknown) => void>()
const mockRecogniser = {
  addListener: (name: string, report: (event: unknown) => void) => mockReports.set(name, report),
  requestPermissionsAsync: async () => ({ granted: true }),
  start: jest.fn(),
  // The device ends a recognition in its own time.
  abort: jest.fn(() => setTimeout(() => report('end'))),
}

jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockRecogniser }))

const report = (name: string, event?: unknown) => mockReports.get(name)?.(event)

const hear = (transcript: string, isFinal = false) =>
  report('result', { isFinal, results: [{ transcript }] })

function listen() {
  const heard: string[] = []
  const stop = listenSpeech({
    onPartial: (text) => heard.push(text),
    onFinal: (text) => heard.push(`${text}.`),
    onError: (code) => heard.push(`(${code})`),
    onEnd: () => heard.push('(end)'),
  })
  return { heard, stop }
}

afterEach(async () => {
  await stopSpeech()
  jest.clearAllMocks()
})

it('tells the last who came to listen, and the one before again when they leave', async () => {
  const main = listen()
  await startSpeech('en-US')
  hear('lunch')
  const thread = listen()
  hear('lunch five')
  thread.stop()
  hear('lunch five dollars', true)
  report('error', { error: 'no-speech' })
  report('end')
  expect(thread.heard).toEqual(['lunch five'])
  expect(main.heard).toEqual(['lunch', 'lunch five dollars.', '(no-speech)', '(end)'])
  main.stop()
})

it('says nothing more of a recognition that was stopped', async () => {
  const { heard, stop } = listen()
  await startSpeech('vi-VN')
  const stopped = stopSpeech()
  hear('too late')
  await stopped
  expect(heard).toEqual([])
  stop()
})

it('does not start after all when the stop comes first', async () => {
  const starting = startSpeech('vi-VN')
  await stopSpeech()
  await starting
  expect(mockRecogniser.start).not.toHaveBeenCalled()
})

it('ends one recognition before it starts the next', async () => {
  await startSpeech('en-US')
  await startSpeech('vi-VN')
  expect(mockRecogniser.abort).toHaveBeenCalledTimes(1)
  expect(mockRecogniser.start).toHaveBeenLastCalledWith(expect.objectContaining({ lang: 'vi-VN' }))
})
