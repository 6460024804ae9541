/*
 * Plays through the tutorial with a real store and the overlay service, and checks when the
 * first-use flag is cleared. The component stays mounted between the two openings, because its
 * page is local state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { VoiceChatTutorialService } from '@/components/overlays/references'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { VoiceChatTutorial } from './VoiceChatTutorial'

jest.useFakeTimers()

const open = () => act(async () => VoiceChatTutorialService.show())

test('continues on the page where the app closed it, until the user finishes or skips it', async () => {
  const store = configureCustomStore()
  const isUnread = () => store.getState().app.isFirstTimeUsingApp
  await render(
    <Provider store={store}>
      <VoiceChatTutorial />
    </Provider>,
  )
  await open()
  await fireEvent.press(screen.getByText('Next'))
  await act(async () => {
    VoiceChatTutorialService.close()
    jest.advanceTimersByTime(1000)
  })
  // Closing from outside does not count as finishing.
  expect(isUnread()).toBe(true)

  await open()
  // "Ok" is the label of the second page only, so finding it proves that the page was kept.
  await fireEvent.press(screen.getByText('Ok'))
  expect(isUnread()).toBe(false)
})
