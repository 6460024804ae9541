import { renderHook } from '@testing-library/react-native'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { getChangedTransaction } from '@/core/store/selectors/dashboard'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { sampleProfile } from '@/test/samples'
import { useUnreadCounts } from './useUnreadCounts'

jest.mock('@/core/server/useLiveCollection')
jest.mock('@/core/server/useSubscription', () => ({ useSubscription: () => true }))

const count = (counts: Record<string, number>) =>
  jest.mocked(useLiveCollection).mockReturnValue(
    Object.entries(counts).map(([accountProfileId, userUnreadCount]) => ({
      _id: accountProfileId,
      userId: 'an',
      accountProfileId,
      userUnreadCount,
    })),
  )

test('what another member records in the open profile makes its figures old', async () => {
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([sampleProfile('home'), sampleProfile('trip')]))
  store.dispatch(setSelectedAccountProfileId('home'))
  count({ home: 2, trip: 0 })
  const { rerender } = await renderHook(useUnreadCounts, { wrapper: Providers })

  const isOldAfter = async (counts: Record<string, number>) => {
    store.dispatch(onChangeTransaction(false))
    count(counts)
    await rerender(undefined)
    return getChangedTransaction(store.getState())
  }
  expect(getChangedTransaction(store.getState())).toBe(false)
  expect(await isOldAfter({ home: 2, trip: 1 })).toBe(false)
  expect(await isOldAfter({ home: 3, trip: 1 })).toBe(true)
  expect(await isOldAfter({ home: 0, trip: 1 })).toBe(false)
})
