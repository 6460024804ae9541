import { act, renderHook } from '@testing-library/react-native'
import { Providers } from '@/test/Providers'
import { useChat } from './useChat'

const mockReports = new Map<string, (event?: unknown) => void>()
const mockRecogniser = {
  addListener: (name: string, report: (event?: unknown) => void) => mockReports.set(name, report),
  requestPermissionsAsync: async () => ({ granted: true }),
  start: jest.fn(),
  abort: jest.fn(() => mockReports.get('end')?.()),
}
jest.mock('expo-speech-recognition', () => ({ ExpoSpeechRecognitionModule: mockRecogniser }))
jest.useFakeTimers()

const hear = (transcript: string, isFinal = false) =>
  act(async () => mockReports.get('result')?.({ isFinal, results: [{ transcript }] }))

const isRecording = () =>
  mockRecogniser.start.mock.calls.length > mockRecogniser.abort.mock.calls.length

async function openComposer() {
  const { result, rerender } = await renderHook(
    ({ isSeen }: { isSeen: boolean }) => useChat(isSeen),
    { wrapper: Providers, initialProps: { isSeen: true } },
  )
  return {
    voice: () => result.current,
    press: () => act(async () => result.current.handleRecognition()),
    leave: () => act(async () => rerender({ isSeen: false })),
  }
}

async function staySilent() {
  for (let second = 0; second < 5; second++) await act(async () => jest.advanceTimersByTime(1000))
}

beforeEach(() => jest.clearAllMocks())

test('what is heard follows what was typed, sentence after sentence', async () => {
  const { voice, press } = await openComposer()
  await act(async () => voice().onChangeText('Today'))
  await press()
  await hear('coffee')
  await hear('coffee 30k', true)
  await hear(' tea')
  expect(voice().value).toBe('Today coffee 30k tea')
})

test.each<[string, (composer: Awaited<ReturnType<typeof openComposer>>) => Promise<void>]>([
  ['another press', ({ press }) => press()],
  ['a touch on the composer', ({ voice }) => act(async () => voice().onDestroyValue())],
  ['another screen', ({ leave }) => leave()],
  ['five seconds of silence', staySilent],
])('%s ends the recording, and the text stays', async (_, stop) => {
  const composer = await openComposer()
  await composer.press()
  await hear('coffee 30k')
  expect([composer.voice().isVisibleWave, isRecording()]).toEqual([true, true])

  await stop(composer)
  await hear('nobody sees this')
  expect([composer.voice().isVisibleWave, isRecording()]).toEqual([false, false])
  expect(composer.voice().value).toBe('coffee 30k')
})

test('another language begins anew', async () => {
  const { voice, press } = await openComposer()
  await press()
  await hear('ca fe')
  await act(async () => voice().onSwitchLanguageRecognition())
  expect(voice().value).toBe('')
  const languages = mockRecogniser.start.mock.calls.map(([{ lang }]) => lang)
  expect(new Set(languages)).toEqual(new Set(['en-US', 'vi-VN']))
})
