import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import type { PinListType } from './quickPinLists'
import { useQuickPins } from './useQuickPins'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

async function openFamily() {
  startServer()
  const { result, unmount } = await renderHook(useRealm, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  await act(async () => {
    await getUserProfile(result.current)
    await addNewPremiumProfile('FAMILY', false)
  })
  await unmount()
  const [family] = store.getState().accountProfile.accountProfiles
  store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
}

async function openEditor() {
  const { result, unmount } = await renderHook(useQuickPins, { wrapper: Providers })
  const titles = () => result.current?.lists.QUICK.map(({ title }) => title)
  const move = (title: string, from: PinListType) => {
    const pin = result.current.lists[from].find((one) => one.title === title)
    return act(async () => pin && result.current.onChangeQuickPin(pin, from))
  }
  return { titles, move, unmount }
}

test('a phone stores moves one after the other, and puts a pin back whose move failed', async () => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(false)
  await openFamily()
  const { titles, move, unmount } = await openEditor()
  await waitFor(() => expect(titles()).toEqual(['Add Expense', 'Add Income', 'Exchange Rate']))

  const failure = new Error('No connection')
  jest.spyOn(client, 'request').mockRejectedValueOnce(failure).mockRejectedValueOnce(failure)
  await move('Add Income', 'QUICK')
  await move('Tutorials', 'DEFAULT')
  await waitFor(() =>
    expect(titles()).toEqual(['Add Expense', 'Add Income', 'Exchange Rate', 'Tutorials']),
  )
  expect(showToast).toHaveBeenCalledTimes(1)

  // Who leaves at once and comes back is shown what became of it.
  await move('Exchange Rate', 'QUICK')
  await unmount()
  const next = await openEditor()
  await waitFor(() => expect(next.titles()).toEqual(['Add Expense', 'Add Income', 'Tutorials']))
})
