import { act, renderHook } from '@testing-library/react-native'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { putIntoOutbox } from '@/core/store/slices/outbox'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleMessage } from '@/test/samples'
import { useUnsentMessages } from './useUnsentMessages'

test('what somebody could not send waits for their next session, and nobody else sees it', async () => {
  const enter = (userId: string) => act(async () => store.dispatch(updateUserInfo({ _id: userId })))
  store.dispatch(setSelectedAccountProfileId('family'))
  for (const accountProfileId of ['family', '']) {
    const message = sampleMessage(accountProfileId || 'global')
    store.dispatch(putIntoOutbox({ userId: 'an', message, accountProfileId }))
  }
  store.dispatch(deleteAllMessages())

  const { result } = await renderHook(
    () => [false, true].flatMap((isGlobal) => useUnsentMessages({ isGlobal })),
    { wrapper: Providers },
  )
  const offered = () => result.current.map(({ _id }) => _id)
  await enter('binh')
  expect(offered()).toEqual([])
  await enter('an')
  expect(offered()).toEqual(['family', 'global'])
})
