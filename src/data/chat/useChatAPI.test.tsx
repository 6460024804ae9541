/*
 * Checks how the chat hooks send requests and handle failures, with a mocked client in place of
 * the server. The hooks run under the real providers, so the retry rules and error logging of the
 * mutations are what is tested. The mocks are shared by both tests, and the exact counts in the
 * first one include its earlier calls.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { Providers } from '@/test/Providers'
import {
  useCreateChatMessageAPI,
  useMutationGetChatList,
  useUserReadAllChatMessages,
} from './useChatAPI'

jest.mock('@/core/server/client')

const requested = jest.mocked(client.request)
const logged = jest.spyOn(console, 'log').mockImplementation(() => {})

const useChat = () => ({
  write: useCreateChatMessageAPI(),
  read: useUserReadAllChatMessages(),
  list: useMutationGetChatList(),
})

async function openChat() {
  const { result } = await renderHook(useChat, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  return result.current
}

test('does not send a message again after a failure, but retries a read mark, and logs each failure once', async () => {
  requested.mockRejectedValue(new Error('The server gave no answer'))
  const { write, read } = await openChat()
  // The catch swallows the expected rejection, so that the test can go on to count the requests.
  await act(async () => write.mutateAsync([{ _id: 'm' }]).catch(() => undefined))
  expect(requested).toHaveBeenCalledTimes(1)
  await act(async () => read.mutateAsync({ accountProfileId: '' }).catch(() => undefined))
  // One request from the write, plus two from the read mark: its first attempt and one retry.
  expect(requested).toHaveBeenCalledTimes(3)
  // One line per mutation, although the read mark failed twice, because `onError` runs only after
  // the last attempt.
  expect(logged.mock.calls.map(([line]) => line)).toEqual([
    expect.stringContaining('useChatAPI.useCreateChatMessageAPI'),
    expect.stringContaining('useChatAPI.useUserReadAllChatMessages'),
  ])
})

test('requests a page of the global chat without a profile', async () => {
  const { list } = await openChat()
  await act(async () => list.mutateAsync({ chatFilter: {}, page: 3 }).catch(() => undefined))
  // The variables are recorded when the request is sent, so its outcome does not matter here.
  const [, variables] = requested.mock.lastCall ?? []
  expect(variables).toEqual({ chatFilter: {}, pagination: { page: 3, limit: 20 } })
})
