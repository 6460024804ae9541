/*
 * Drives the hook through a failed first load and a successful retry, then mounts it a second time
 * to compare the greeting ids. The store supplies the user and profile from which the id is built,
 * while loadPage and postMessages are mocks.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { useLoadFirstChatPage } from './useLoadFirstChatPage'
import type { useProfileChat } from './useProfileChat'

test('greets the user in a new chat that was opened offline, when the connection is back', async () => {
  jest.useFakeTimers()
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType: 'FAMILY' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // Undefined stands for a failed request and makes the hook set its 5000 ms retry timer; later
  // calls find an empty chat.
  const loadPage = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue([])
  const profileChat = { messages: [], changeMessages: jest.fn(), loadPage }
  const postMessages = jest.fn()
  const chat = {
    profileChat: profileChat as object as ReturnType<typeof useProfileChat>,
    postMessages,
  }
  const open = () =>
    renderHook(() => useLoadFirstChatPage({ ...chat, isOpen: true }), { wrapper: Providers })
  await open()
  expect(postMessages).not.toHaveBeenCalled()

  // Async act also lets the retried load settle before the calls are counted.
  await act(async () => jest.runOnlyPendingTimers())
  jest.useRealTimers()
  expect(postMessages).toHaveBeenCalledTimes(1)

  // Another tab opens the chat at the same time.
  await open()
  // Both ids come out as welcome-an-home.
  const [firstId, secondId] = postMessages.mock.calls.map(([[greeting]]) => greeting._id)
  expect(secondId).toBe(firstId)
})
