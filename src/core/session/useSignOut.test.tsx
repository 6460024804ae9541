import { act, renderHook, waitFor } from '@testing-library/react-native'
import { sendMessageFreeProfile, updateGlobalMessages } from '@/core/store/slices/caching'
import { disableChatInput, updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { sendChatMessage } from '@/core/store/slices/chatMessages'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { useSignOut } from './useSignOut'

test('whoever comes next finds nothing of what was said in the chat', async () => {
  const { result } = await renderHook(useSignOut, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  const { caching, chat, chatMessages } = store.getState()

  const said = { accountProfileId: 'home', message: [sampleMessage('secret')] }
  store.dispatch(sendMessageFreeProfile(said))
  store.dispatch(updateGlobalMessages([sampleMessage('news')]))
  store.dispatch(sendChatMessage(said))
  store.dispatch(updateChatBusinessWatchman({ name: 'DELETE' }))
  store.dispatch(disableChatInput(true))

  await act(() => result.current.onSignOut())
  expect(store.getState()).toMatchObject({ caching, chat, chatMessages })
})
