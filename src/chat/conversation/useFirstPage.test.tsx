/*
 * Checks that the greeting of an empty chat waits for an answer from the server and has the same
 * id wherever the chat is opened. The store supplies the user and the profile, while the profile
 * chat is a mock.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleProfile } from '@/test/samples'
import { useFirstPage } from './useFirstPage'
import type { useProfileChat } from './useProfileChat'

test('a new chat that was opened without a connection begins once there is one', async () => {
  jest.useFakeTimers()
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([sampleProfile('home', { profileType: 'FAMILY' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  // Undefined stands for a server that did not answer, an empty array for a chat without messages.
  const loadPage = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue([])
  const profileChat = { messages: [], changeMessages: jest.fn(), loadPage }
  const say = jest.fn()
  const chat = { profileChat: profileChat as object as ReturnType<typeof useProfileChat>, say }
  const open = () =>
    renderHook(() => useFirstPage({ ...chat, isOpen: true }), { wrapper: Providers })
  await open()
  expect(say).not.toHaveBeenCalled()

  // Ends the pause after the failed request, so that the second one is made.
  await act(async () => jest.runOnlyPendingTimers())
  jest.useRealTimers()
  expect(say).toHaveBeenCalledTimes(1)

  // Another tab opens it at the same moment.
  await open()
  // Both ids are built from the same user and profile. The mocked list stays empty, so the second
  // hook greets too.
  const [here, there] = say.mock.calls.map(([[greeting]]) => greeting._id)
  expect(there).toBe(here)
})
