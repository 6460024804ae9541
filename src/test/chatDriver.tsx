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
let currentChat: Chat

function ChatScreen() {
  const params = useRoute().params as ChatRouteParams['THREAD_CHAT'] | undefined
  const chat = useChatModule({ onClearState: () => {}, ...params })
  useEffect(() => {
    const isFocused = navigation.getCurrentRoute()?.params === params
    if (isFocused) currentChat = chat
  })
  return null
}

const isInThread = () => currentChat.inverted === false

/** Drives the chat without rendering its messages. All members refer to the focused screen. */
export const chatDriver = {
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
    await chatDriver.setOpen(true)
  },

  /** Sends a message as if the app were closed right afterwards: it is sent, but not processed. */
  async sendWhileClosing(text: string) {
    const setTimeoutSpy = jest.spyOn(globalThis, 'setTimeout')
    await act(async () => currentChat.getMessageFromActions(text))
    setTimeoutSpy.mock.calls.forEach(([, delay], index) => {
      if (delay === 1000) clearTimeout(setTimeoutSpy.mock.results[index]?.value)
    })
    setTimeoutSpy.mockRestore()
  },

  /** Restarts the app with the data that is saved on the device. */
  async restart() {
    await screen.unmount()
    const restartedStore = configureCustomStore()
    await persistStore(restartedStore).restored
    store.dispatch(restoreSlices(restartedStore.getState()))
  },

  setOpen: (isOpen: boolean) =>
    act(async () =>
      store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS[isOpen ? 'OPEN' : 'CLOSE'])),
    ),

  get current() {
    return currentChat
  },

  /** The texts of all messages, newest first. A card without a text is represented by its type. */
  get texts() {
    return currentChat.messages.map(({ text, type }) => text || type)
  },

  /** Sends a message. In the main chat, this opens a thread. */
  async send(text: string, ...params: [Parameters<Chat['getMessageFromActions']>[1]?]) {
    await act(async () => currentChat.getMessageFromActions(text, ...params))
    await waitFor(() => expect(isInThread()).toBe(true))
  },

  openThread: (threadHeaderMessage: ChatMessage, isGlobal = false) =>
    act(async () => navigation.navigate('THREAD_CHAT', { threadHeaderMessage, isGlobal })),

  goBack: () => act(async () => navigation.goBack()),

  expectTexts: (...texts: string[]) => waitFor(() => expect(chatDriver.texts).toEqual(texts)),
}
