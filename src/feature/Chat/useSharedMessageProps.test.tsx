/*
 * Follows an answer to an invitation from the press in an open thread to its delivery or failure.
 * The fake chat puts the sent message in the real outbox, and settling it there decides whether
 * the typing indicator appears or the message is retracted.
 */
import { act, renderHook } from '@testing-library/react-native'
import {
  addUndeliveredMessage,
  markDeliveryFailed,
  removeUndeliveredMessage,
} from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { useSharedMessageProps } from './useSharedMessageProps'

jest.mock('@/core/navigation/navigationRef')

test.each([
  ['shows the typing indicator after an answer to an invitation', removeUndeliveredMessage, true],
  ['removes an answer to an invitation that could not be sent', markDeliveryFailed, false],
])('%s', async (_, settleMessage, hasArrived) => {
  jest.useFakeTimers()
  const sentIds: string[] = []
  const chat = {
    onSendMessage([message]: [ChatMessage]) {
      sentIds.push(message._id)
      store.dispatch(addUndeliveredMessage({ userId: 'an', message, accountProfileId: '' }))
    },
    retractMessage: jest.fn(),
    setTyping: jest.fn(),
    // If this were true, openThread would return before sending the answer.
    isOpeningThread: () => false,
  }
  const invitation = createSampleMessage('invitation')
  const { result } = await renderHook(
    () =>
      useSharedMessageProps(chat as object as Parameters<typeof useSharedMessageProps>[0], {
        threadHeaderMessage: invitation,
        isGlobal: true,
      }),
    { wrapper: Providers },
  )
  await act(async () => result.current.openThread(invitation, 'DECLINE'))
  await act(async () => store.dispatch(settleMessage(String(sentIds[0]))))
  // Fires the delayed typing indicator if it is still scheduled. After a failed delivery it has
  // been cancelled, so the last call remains setTyping(false).
  await act(async () => jest.runOnlyPendingTimers())
  jest.useRealTimers()

  // sentIds holds one ID, so [sentIds] has the shape of mock.calls for a single call with that ID.
  expect(chat.retractMessage.mock.calls).toEqual(hasArrived ? [] : [sentIds])
  expect(chat.setTyping).toHaveBeenLastCalledWith(hasArrived)
})
