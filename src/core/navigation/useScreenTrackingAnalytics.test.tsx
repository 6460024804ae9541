/*
 * Runs the screen tracking hook in two real navigation containers, one for the app and one for the
 * chat, with the analytics call mocked. Both share the store, whose chat status decides which
 * container the hook reads. The steps build on each other, because the mock's calls accumulate and
 * each expectation lists all names logged so far.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { logScreenView } from '@/core/platform/analytics'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { chatNavigationRef, goBack, navigate, navigationRef } from './navigationRef'
import { useScreenTrackingAnalytics } from './useScreenTrackingAnalytics'

jest.mock('@/core/platform/analytics')

const Stack = createStackNavigator()
const Screen = () => null

function Container({ ref, names }: { ref: typeof navigationRef; names: string[] }) {
  const { onStateChange } = useScreenTrackingAnalytics()
  return (
    <NavigationContainer ref={ref} onStateChange={onStateChange}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}

const getLoggedScreens = () => jest.mocked(logScreenView).mock.calls.map(([name]) => name)

test('logs each new screen once, also in the chat, and retries after a failure', async () => {
  jest.mocked(logScreenView).mockResolvedValue()
  await render(
    <Provider store={store}>
      <Container ref={navigationRef} names={['MENU', 'INFO']} />
      <Container
        ref={chatNavigationRef as unknown as typeof navigationRef}
        names={['MAIN_CHAT', 'THREAD_CHAT']}
      />
    </Provider>,
  )
  // The first screen is only remembered as the last name, not logged.
  expect(getLoggedScreens()).toEqual([])
  await act(async () => navigate('INFO'))
  // New params change the navigation state but not the route name, so nothing more is logged.
  await act(async () => navigate('INFO', { title: 'About' }))
  expect(getLoggedScreens()).toEqual(['INFO'])

  await act(async () => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN)))
  await act(async () => chatNavigationRef.navigate('THREAD_CHAT', {} as never))
  expect(getLoggedScreens()).toEqual(['INFO', 'THREAD_CHAT'])
  await act(async () => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE)))

  // The failed call restores INFO as the last name. The param change then triggers another state
  // change on MENU, which logs it a second time.
  jest.mocked(logScreenView).mockRejectedValueOnce(new Error('offline'))
  await act(async () => goBack())
  await act(async () => navigationRef.setParams({ title: 'Menu' }))
  expect(getLoggedScreens()).toEqual(['INFO', 'THREAD_CHAT', 'MENU', 'MENU'])
})
