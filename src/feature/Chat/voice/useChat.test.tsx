/*
 * Tests the composer's text and recording state against a fake speech module. The hook registers
 * its listeners in a map, and the tests call them to play the part of the recogniser. Timers are
 * fake, so silence passes only when a test advances the clock.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Providers } from '@/test/Providers'
import { useChat } from './useChat'

const mockListeners = new Map<string, (event?: unknown) => void>()
/**
 * The name must start with "mock", because Jest moves `jest.mock` above the imports and lets its
 * factory use only such outside variables. `abort` reports the end immediately.
 */
const mockRecogniser = {
  addListener: (name: string, listener: (event?: unknown) => void) =>
    mockListeners.set(name, listener),
  requestPermissionsAsync: async () => ({ granted: true }),
  start: jest.fn(),
  abort: jest.fn(() => mockListeners.get('end')?.()),
}
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockRecogniser }))
jest.useFakeTimers()

const recognise = (transcript: string, isFinal = false) =>
  act(async () => mockListeners.get('result')?.({ isFinal, results: [{ transcript }] }))

/**
 * One start and no abort counts as recording. As soon as there are as many aborts as starts, it
 * does not.
 */
const isRecording = () =>
  mockRecogniser.start.mock.calls.length > mockRecogniser.abort.mock.calls.length

async function openComposer() {
  const { result, rerender } = await renderHook(
    ({ isVisible }: { isVisible: boolean }) => useChat(isVisible),
    { wrapper: Providers, initialProps: { isVisible: true } },
  )
  return {
    voice: () => result.current,
    press: () => act(async () => result.current.handleRecognition()),
    closeChat: () => act(async () => rerender({ isVisible: false })),
  }
}

/**
 * Each second has its own `act`, so that its renders and effects finish before the next second
 * begins.
 */
async function waitInSilence() {
  for (let second = 0; second < 5; second++) await act(async () => jest.advanceTimersByTime(1000))
}

beforeEach(() => jest.clearAllMocks())

test('appends each spoken sentence to the typed text', async () => {
  const { voice, press } = await openComposer()
  await act(async () => voice().onChangeText('Today'))
  await press()
  await recognise('coffee')
  // A final result replaces the partial "coffee" and fixes "Today coffee 30k" as the base to which
  // " tea" is then added.
  await recognise('coffee 30k', true)
  await recognise(' tea')
  expect(voice().value).toBe('Today coffee 30k tea')
})

test.each<[string, (composer: Awaited<ReturnType<typeof openComposer>>) => Promise<void>]>([
  ['pressing the button again', ({ press }) => press()],
  ['focusing the text field', ({ voice }) => act(async () => voice().onDestroyValue())],
  ['closing the chat', ({ closeChat }) => closeChat()],
  ['five seconds of silence', waitInSilence],
])('%s stops the recording and keeps the text', async (_, stopRecording) => {
  const composer = await openComposer()
  await composer.press()
  await recognise('coffee 30k')
  expect([composer.voice().isVisibleWave, isRecording()]).toEqual([true, true])

  await stopRecording(composer)
  // A result that arrives after the stop must not change the text.
  await recognise('nobody sees this')
  expect([composer.voice().isVisibleWave, isRecording()]).toEqual([false, false])
  expect(composer.voice().value).toBe('coffee 30k')
})

test('clears the text and starts again when the user changes the language', async () => {
  const { voice, press } = await openComposer()
  await press()
  await recognise('ca fe')
  await act(async () => voice().onSwitchLanguageRecognition())
  expect(voice().value).toBe('')
  // Comparing sets leaves open which language came first and how often each was started.
  const languages = mockRecogniser.start.mock.calls.map(([{ lang }]) => lang)
  expect(new Set(languages)).toEqual(new Set(['en-US', 'vi-VN']))
})
