import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, waitFor } from '@testing-library/react-native'
import { BottomSheetProviderService, ModalProviderService } from '@/components/overlays/references'
import type { PinOption } from '@/components/SheetPanels/PinOptions'
import { showToast } from '@/components/ToastMessage/showToast'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { navigationRef } from '@/core/navigation/navigationRef'
import type { RouteParams } from '@/core/navigation/routeParams'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { createPinPageItem, getPinsUnpaidUser } from '@/data/pinPage/pinsOnDevice'
import { Providers } from '@/test/Providers'
import { sampleProfile } from '@/test/samples'
import { useToolBar } from './useToolBar'

jest.mock('@/components/ToastMessage/showToast')

const { Navigator, Screen } = createStackNavigator<RouteParams>()

let bar: ReturnType<typeof useToolBar>
let realm: Database

function History() {
  bar = useToolBar(useRouteParams<'TRANSACTION_HISTORY'>())
  realm = useRealm()
  return null
}

async function open(params: RouteParams['TRANSACTION_HISTORY'] = {}) {
  const screen = await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="TRANSACTION_HISTORY" component={History} initialParams={params} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: Providers },
  )
  await waitFor(() => expect(bar).toBeDefined())
  return screen
}

const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([sampleProfile('home', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
})
afterEach(() => jest.restoreAllMocks())

const latestPin = () =>
  getPinsUnpaidUser(realm.all(PinPagesCollection), 'home', (key) => key).at(-1)

async function openPin() {
  const { unmount } = await open()
  await act(() =>
    createPinPageItem(realm, {
      screen: { name: 'TRANSACTION_HISTORY', params: {} },
      title: 'Food',
      iconName: 'star',
      color: 'ACCENT1',
      filters: [
        { type: 'date-range', codes: ['custom'], from: 0, to: 1000 },
        { type: 'tags', codes: ['food', 'friends'] },
      ],
      sort: { type: 2, orderBy: 21, groupBy: null },
    }),
  )
  await unmount()
  const pinPageData = latestPin()
  await open({ pinPageId: pinPageData?._id, pinPageData })
}

test('a pinned list says when it is changed, and the pin can follow it', async () => {
  await openPin()
  expect(bar).toMatchObject({ isChangingPin: false, tags: ['food', 'friends'], badgeFilter: 3 })

  const friends = bar.filterTemp.find(({ label }) => label === 'friends')
  await act(() => friends && bar.onRemoveFilterOptions(friends))
  expect(bar).toMatchObject({ isChangingPin: true, tags: ['food'] })

  const sheet = jest.spyOn(BottomSheetProviderService, 'show')
  bar.onPressChangePin()
  const [update] = (sheet.mock.lastCall?.[0]?.params ?? []) as PinOption[]
  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await act(async () => update?.onPress?.())
  expect(bar.isChangingPin).toBe(true)
  await act(async () => update?.onPress?.())
  expect(bar).toMatchObject({ isChangingPin: false, tags: ['food'] })
  expect(latestPin()?.filters[3]?.codes).toEqual(['food'])
  expect(toasts()).toEqual([
    'Something went wrong, please try again',
    'Pinned page has been edited successfully',
  ])
})

test('a list loses its pin only when that is gone', async () => {
  await openPin()
  const ask = jest.spyOn(ModalProviderService, 'show')
  bar.onPressUnPin()
  const confirm = ask.mock.lastCall?.[0]?.onPressYes
  const { pinPageId } = bar

  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await act(async () => confirm?.())
  expect(bar.pinPageId).toBe(pinPageId)
  await act(async () => confirm?.())
  expect(bar).toMatchObject({ pinPageId: '', tags: ['food', 'friends'] })
  expect(toasts()).toEqual([
    'Something went wrong, please try again',
    'Pinned page has been unpinned successfully',
  ])
})

test('a card of the chat narrows down the list that lies beneath it, in place of a search', async () => {
  await open()
  await act(() => bar.onChangeSearchWords('phở'))
  const filters = [{ type: 'expense' as const, codes: ['play'] }]
  await act(() => navigationRef.setParams({ chatScreenParams: { filters } }))
  expect(bar).toMatchObject({ expenseTypes: ['play'], searchWords: '' })

  const [play] = bar.filterTemp
  await act(() => play && bar.onRemoveFilterOptions(play))
  await act(() => navigationRef.setParams({ id: 'the transaction beside the list' }))
  expect(bar.expenseTypes).toEqual([])
})
