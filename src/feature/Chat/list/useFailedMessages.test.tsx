/*
 * Runs the hooks for failed messages against the real store. Each test puts failed entries into
 * the outbox, renders the hook once for each place where they could appear, and then changes the
 * store to see the messages move. The tests share one store, so each one selects its own profile
 * and signs in the user it needs.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import {
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
} from '@/core/store/slices/caching'
import {
  addUndeliveredMessage,
  addUnprocessedMessage,
  markProcessingFailed,
} from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { useFailedMessages, useThreadsWithFailedReplies } from './useFailedMessages'

const signIn = (userId: string) => act(async () => store.dispatch(updateUserInfo({ _id: userId })))

/**
 * Returns a getter rather than the ids, because result.current is replaced when the hook renders
 * again. One rendered hook can thus be read before and after a change of the store.
 */
async function renderMessageIds(...places: Parameters<typeof useFailedMessages>) {
  const { result } = await renderHook(() => useFailedMessages(...places), { wrapper: Providers })
  return () => result.current.map(({ _id }) => _id)
}

test('shows failed messages only to the user who wrote them', async () => {
  store.dispatch(setSelectedAccountProfileId('family'))
  for (const accountProfileId of ['family', '']) {
    const message = createSampleMessage(accountProfileId || 'global')
    store.dispatch(addUndeliveredMessage({ userId: 'an', message, accountProfileId }))
  }
  // Clears the cached chats but must leave the outbox alone: both failed messages are still
  // expected below.
  store.dispatch(deleteAllMessages())

  const inProfile = await renderMessageIds({ isGlobal: false })
  const inGlobalChat = await renderMessageIds({ isGlobal: true })
  await signIn('binh')
  expect([inProfile(), inGlobalChat()]).toEqual([[], []])
  await signIn('an')
  expect([inProfile(), inGlobalChat()]).toEqual([['family'], ['global']])
})

test('marks the thread of a failed reply, and moves the reply to the main chat when the thread is gone', async () => {
  await signIn('an')
  const home = { ...createSampleProfile('home'), profileType: 'PERSONAL' as const }
  store.dispatch(setAccountProfiles([home]))
  // Failed messages that the first test left under 'family' do not match this profile, so they
  // cannot appear in the results.
  store.dispatch(setSelectedAccountProfileId('home'))
  const firstMessage = { accountProfileId: 'home', message: [createSampleMessage('head')] }
  store.dispatch(sendMessageFreeProfile(firstMessage))
  // Stores the thread under the id of its first message. Without it, the hook would take the
  // thread for deleted and list the reply in the main chat from the start.
  store.dispatch(sendThreadMessageFreeProfile({ ...firstMessage, messageId: 'head' }))
  const reply = {
    message: createSampleMessage('reply'),
    accountProfileId: 'home',
    threadId: 'head',
  }
  store.dispatch(addUnprocessedMessage({ userId: 'an', ...reply }))
  store.dispatch(markProcessingFailed('reply'))

  const inMainChat = await renderMessageIds({ isGlobal: false })
  const inThread = await renderMessageIds({ isGlobal: false, threadId: 'head' })
  expect([inMainChat(), inThread()]).toEqual([[], ['reply']])
  // This hook reads the thread ids straight from the failed entries and does not check whether the
  // threads still exist.
  const pointers = await renderHook(useThreadsWithFailedReplies, { wrapper: Providers })
  expect([...pointers.result.current]).toEqual(['head'])
  // Now no thread has the messageId 'head'. The reply is then treated as if it had no threadId,
  // which matches the main chat and no longer the thread.
  await act(async () => store.dispatch(deleteAllMessages()))
  expect([inMainChat(), inThread()]).toEqual([['reply'], []])
})
