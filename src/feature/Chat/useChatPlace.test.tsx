import { act, renderHook } from '@testing-library/react-native'
import { leaveInOutbox, putIntoOutbox, takeFromOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { useChatPlace } from './useChatPlace'

jest.mock('@/core/navigation/navigationRef')

test.each([
  ['arrives is replied to', takeFromOutbox, true],
  [
    'does not arrive is taken back, for to send it again would answer nothing',
    leaveInOutbox,
    false,
  ],
])('the answer to an invitation that %s', async (_, end, hasArrived) => {
  jest.useFakeTimers()
  const said: string[] = []
  const chat = {
    onSendMessage([message]: [ChatMessage]) {
      said.push(message._id)
      store.dispatch(putIntoOutbox({ userId: 'an', message, accountProfileId: '' }))
    },
    takeBack: jest.fn(),
    setTyping: jest.fn(),
    isOpeningThread: () => false,
  }
  const invitation = sampleMessage('invitation')
  const { result } = await renderHook(
    () =>
      useChatPlace(chat as object as Parameters<typeof useChatPlace>[0], {
        threadHeaderMessage: invitation,
        isGlobal: true,
      }),
    { wrapper: Providers },
  )
  await act(async () => result.current.openThread(invitation, 'DECLINE'))
  await act(async () => store.dispatch(end(String(said[0]))))
  await act(async () => jest.runOnlyPendingTimers())
  jest.useRealTimers()

  expect(chat.takeBack.mock.calls).toEqual(hasArrived ? [] : [said])
  expect(chat.setTyping).toHaveBeenLastCalledWith(hasArrived)
})
