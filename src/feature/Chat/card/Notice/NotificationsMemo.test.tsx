/*
 * Checks which text a profile notice shows and when a press on it opens the thread. Each row
 * supplies the expected text, which is also the test's title, a sender name and a payload. The
 * card is rendered first as global, where a press must do nothing, and then as not global.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { cardThread as thread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { NotificationsMemo } from './NotificationsMemo'

jest.mock('@/core/navigation/navigationRef')

test.each<[string, string, ChatPayloads['profileNotice']]>([
  [
    'You changed the profile name from "Home" to "Nest"',
    'profileSharing.you',
    { messageType: 'EDIT_PROFILE_NAME', oldValue: 'Home', newValue: 'Nest' },
  ],
  // A member's name is not translated, even if it is the same as a translation key.
  [
    'home changed the profile avatar of Nest',
    'home',
    { messageType: 'EDIT_PROFILE_AVATAR', profileName: 'Nest' },
  ],
  ['Chi joined.', '', { messageType: 'ACCEPTED_PROFILE_PARTNER' }],
])('%s', async (text, senderProfileName, payload) => {
  TranslateService.apply('en')
  // The edit rows carry this summary too, so they also prove that a described change takes
  // precedence over it.
  const message = {
    ...createSampleMessage('1'),
    type: 'TEXT_MESSAGE',
    payload,
    senderInfo: { senderProfileName },
    threadSummary: '<b>Chi<b> joined.',
  } as const
  const createCard = (isGlobal: boolean) => (
    <NotificationsMemo message={message} thread={{ ...thread, isThread: false, isGlobal }} />
  )
  const { rerender } = await render(createCard(true), { wrapper: Providers })
  await act(async () => fireEvent.press(await screen.findByText(text)))
  expect(thread.goToThread).not.toHaveBeenCalled()
  await rerender(createCard(false))
  await act(() => fireEvent.press(screen.getByText(text)))
  expect(thread.goToThread).toHaveBeenCalledTimes(1)
  // The rows share this mock, so a leftover call would break the next row's check that nothing was
  // called.
  thread.goToThread.mockClear()
})
