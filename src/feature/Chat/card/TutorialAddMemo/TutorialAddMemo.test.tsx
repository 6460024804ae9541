/*
 * Presses the button of an income tutorial and checks whether the chat is closed on the way to the
 * form. Each row fakes the kind of device, renders the card with a mocked navigation, waits until
 * the form is requested and then compares the number of times the chat was closed.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { cardThread } from '@/test/cardThread'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { TutorialAddMemo } from './TutorialAddMemo'

// No real navigator is needed: `navigate` becomes a mock whose calls can be counted.
jest.mock('@/core/navigation/navigationRef')

const tutorial = {
  ...createSampleMessage('1'),
  type: 'TUTORIAL_ADD_INCOME',
  payload: {
    transactionType: 'INCOME',
    tutorialTitle: 'messagesReply.addIncomeTutorial',
    tutorialExample: 'messagesReply.exampleAddIncome',
  },
} as const

test.each([
  ['keeps the chat open on a tablet', true, 0],
  ['closes the chat on a phone', false, 1],
])('%s when the form opens', async (_, isTablet, closeCount) => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(isTablet)
  const closeChat = jest.spyOn(ChatProviderService, 'close').mockReturnValue()
  // The mock is shared by both rows, so a call left from the first could satisfy the wait in the
  // second before its own form has opened.
  jest.mocked(navigate).mockClear()
  await render(<TutorialAddMemo message={tutorial} thread={cardThread} />, { wrapper: Providers })

  const button = await screen.findByRole('button', { name: /open add income/i })
  await act(() => fireEvent.press(button))
  // The form may open only after a delay, so the test waits for navigation before it counts the
  // closings. Counting earlier could miss one.
  await waitFor(() => expect(navigate).toHaveBeenCalled())
  expect(closeChat).toHaveBeenCalledTimes(closeCount)
})
