/*
 * Renders a damaged message next to a healthy one through `MessageMemo`, and checks that only the
 * healthy one appears and that the failure is logged.
 */
import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type { ChatMessage } from '@/core/types/chat'
import { cardThread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { MessageMemo } from './MessageMemo'
import type { SharedMessageProps } from './SharedMessageProps'

const sharedProps: SharedMessageProps = {
  ...cardThread,
  isGlobalThread: false,
  openThread: jest.fn(),
  sendAgain: jest.fn(),
  measureRef: { current: null },
  getOffSetMeasure: jest.fn(),
}

/**
 * The list is built with `map`, so each element needs its key. All flags except `isOldMessage` are
 * off, which keeps dividers, time labels and resend buttons out of the result.
 */
const renderMessage = (message: ChatMessage) => (
  <MessageMemo
    key={message._id}
    message={message}
    hasTimeLabel={false}
    newMessages={0}
    isOldMessage
    isLatestPayment={false}
    hasFailed={false}
    hasFailedReply={false}
    isFocus={false}
    sharedProps={sharedProps}
  />
)

test('hides a damaged message and renders the others', async () => {
  const errorSpy = jest.spyOn(console, 'error').mockReturnValue()
  const logSpy = jest.spyOn(console, 'log').mockReturnValue()
  const card = { ...createSampleMessage('Add an expense'), user: TAVI_RO_BOT }
  // The empty payload does not fit the message type, hence the cast through `unknown`.
  const damaged = { ...card, type: 'TUTORIAL_ADD_EXPENSE', payload: {} } as unknown as ChatMessage
  await render(<View>{[damaged, createSampleMessage('tea 10k')].map(renderMessage)}</View>, {
    wrapper: Providers,
  })
  // `getByText` throws if nothing matches, so this line is an assertion by itself.
  screen.getByText('tea 10k')
  // The text of the damaged message must be gone too, because the boundary encloses the whole
  // message and not just its card.
  expect(screen.queryByText('Add an expense')).toBeNull()
  expect(logSpy).toHaveBeenCalledTimes(1)
  expect(errorSpy).toHaveBeenCalled()
})
