/*
 * Checks where messages that could not be sent are offered again. The tests fill the outbox
 * through store actions, mount the hooks for several places, then change the user or delete the
 * cached chats and read the same mounted hooks again. All tests share one store, so the order of
 * the dispatches matters.
 */
import { act, renderHook } from '@testing-library/react-native'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import {
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
} from '@/core/store/slices/caching'
import { awaitAnswer, leaveUnanswered, putIntoOutbox } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleMessage, sampleProfile } from '@/test/samples'
import { useUnsentMessages, useUnsentReplies } from './useUnsentMessages'

const enter = (userId: string) => act(async () => store.dispatch(updateUserInfo({ _id: userId })))

/**
 * Returns a function and not the ids, so each call reads the latest render after later dispatches.
 */
async function look(...places: Parameters<typeof useUnsentMessages>) {
  const { result } = await renderHook(() => useUnsentMessages(...places), { wrapper: Providers })
  return () => result.current.map(({ _id }) => _id)
}

test('what somebody could not send waits for their next session, and nobody else sees it', async () => {
  store.dispatch(setSelectedAccountProfileId('family'))
  // An empty profile id stands for the global chat, so the two messages get the ids "family" and
  // "global".
  for (const accountProfileId of ['family', '']) {
    const message = sampleMessage(accountProfileId || 'global')
    store.dispatch(putIntoOutbox({ userId: 'an', message, accountProfileId }))
  }
  // Empties the cached chats but must leave the outbox entries, which the last expectation still
  // finds.
  store.dispatch(deleteAllMessages())

  const inProfile = await look({ isGlobal: false })
  const inGlobalChat = await look({ isGlobal: true })
  await enter('binh')
  expect([inProfile(), inGlobalChat()]).toEqual([[], []])
  await enter('an')
  expect([inProfile(), inGlobalChat()]).toEqual([['family'], ['global']])
})

test('a reply is pointed to in the main chat, and offered there once its thread on the device is gone', async () => {
  await enter('an')
  const home = { ...sampleProfile('home'), profileType: 'PERSONAL' as const }
  store.dispatch(setAccountProfiles([home]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const head = { accountProfileId: 'home', message: [sampleMessage('head')] }
  store.dispatch(sendMessageFreeProfile(head))
  // The thread has to exist under "head". Otherwise the reply would count as lost and show up in
  // the main chat at once.
  store.dispatch(sendThreadMessageFreeProfile({ ...head, messageId: 'head' }))
  const reply = { message: sampleMessage('reply'), accountProfileId: 'home', threadId: 'head' }
  store.dispatch(awaitAnswer({ userId: 'an', ...reply }))
  store.dispatch(leaveUnanswered('reply'))

  const inMainChat = await look({ isGlobal: false })
  const inThread = await look({ isGlobal: false, threadId: 'head' })
  expect([inMainChat(), inThread()]).toEqual([[], ['reply']])
  const pointers = await renderHook(useUnsentReplies, { wrapper: Providers })
  expect([...pointers.result.current]).toEqual(['head'])
  await act(async () => store.dispatch(deleteAllMessages()))
  // This holds just for a role that is not paid, because a paid role never treats a thread as
  // lost.
  expect([inMainChat(), inThread()]).toEqual([['reply'], []])
})
