import {
  createNavigationContainerRef,
  NavigationContainer,
  useRoute,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { persistStore } from '@/core/store/persistStore'
import { restoreSlices } from '@/core/store/rootReducer'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { useChatModule } from '@/feature/Chat/useChatModule'
import { Providers } from './Providers'

const Stack = createStackNavigator<ChatRouteParams>()
const navigation = createNavigationContainerRef<ChatRouteParams>()

type Chat = ReturnType<typeof useChatModule>
let seen: Chat

function ChatScreen() {
  const params = useRoute().params as ChatRouteParams['THREAD_CHAT'] | undefined
  const chat = useChatModule({ onClearState: () => {}, ...params })
  useEffect(() => {
    const isSeen = navigation.getCurrentRoute()?.params === params
    if (isSeen) seen = chat
  })
  return null
}

const inThread = () => seen.inverted === false

/** The chat without anything to see: what its present screen would show, and what can be done there. */
export const chat = {
  async open() {
    await render(
      <Providers>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="MAIN_CHAT" component={ChatScreen} />
            <Stack.Screen name="THREAD_CHAT" component={ChatScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>,
    )
    await chat.show(true)
  },

  /** Says something as the app ends: it is sent, and nothing else comes of it. */
  async sayAtTheEnd(text: string) {
    const timers = jest.spyOn(globalThis, 'setTimeout')
    await act(async () => seen.getMessageFromActions(text))
    timers.mock.calls.forEach(([, time], index) => {
      if (time === 1000) clearTimeout(timers.mock.results[index]?.value)
    })
    timers.mockRestore()
  },

  /** Starts the app anew, with what is on the device. */
  async restart() {
    await screen.unmount()
    const restarted = configureCustomStore()
    await persistStore(restarted).restored
    store.dispatch(restoreSlices(restarted.getState()))
  },

  show: (isOpen: boolean) =>
    act(async () =>
      store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS[isOpen ? 'OPEN' : 'CLOSE'])),
    ),

  get now() {
    return seen
  },

  /** Newest first; a card without a text is named by its type. */
  get texts() {
    return seen.messages.map(({ text, type }) => text || type)
  },

  /** In the main chat this opens a thread. */
  async say(text: string, ...params: [Parameters<Chat['getMessageFromActions']>[1]?]) {
    await act(async () => seen.getMessageFromActions(text, ...params))
    await waitFor(() => expect(inThread()).toBe(true))
  },

  openThread: (threadHeaderMessage: ChatMessage, isGlobal = false) =>
    act(async () => navigation.navigate('THREAD_CHAT', { threadHeaderMessage, isGlobal })),

  goBack: () => act(async () => navigation.goBack()),

  expectTexts: (...texts: string[]) => waitFor(() => expect(chat.texts).toEqual(texts)),
}
