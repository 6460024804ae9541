/*
 * Answers an invitation from inside its thread and checks what follows once the outbox entry is
 * settled. One row removes the entry as sent, the other leaves it there as failed.
 */
import { act, renderHook } from '@testing-library/react-native'
import { leaveInOutbox, putIntoOutbox, takeFromOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { useChatPlace } from './useChatPlace'

jest.mock('@/core/navigation/navigationRef')

test.each([
  ['shows the typing indicator after an answer to an invitation', takeFromOutbox, true],
  ['removes an answer to an invitation that could not be sent', leaveInOutbox, false],
])('%s', async (_, settleMessage, hasArrived) => {
  // The typing indicator starts on a timer, which the test fires by hand.
  jest.useFakeTimers()
  const sentIds: string[] = []
  const chat = {
    onSendMessage([message]: [ChatMessage]) {
      sentIds.push(message._id)
      store.dispatch(putIntoOutbox({ userId: 'an', message, accountProfileId: '' }))
    },
    takeBack: jest.fn(),
    setTyping: jest.fn(),
    // If this were true, openThread would return before answering.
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
  // Settling comes before the timers run, so a failed answer can still cancel its pending
  // indicator.
  await act(async () => store.dispatch(settleMessage(String(sentIds[0]))))
  await act(async () => jest.runOnlyPendingTimers())
  jest.useRealTimers()

  // Comparing all calls also proves that one answer was sent and that its own id was taken back.
  expect(chat.takeBack.mock.calls).toEqual(hasArrived ? [] : [sentIds])
  expect(chat.setTyping).toHaveBeenLastCalledWith(hasArrived)
})
