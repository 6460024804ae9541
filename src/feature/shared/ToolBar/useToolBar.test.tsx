/*
 * Runs `useToolBar` inside a real navigator, store and database, and checks what it returns as the
 * view, the pin and the route params change. A screen that renders nothing copies the hook's
 * result and the realm into module variables, which the tests read after each step. The pin tests
 * first create a pin, then open the screen again with that pin in its params. Spies on the overlay
 * services give access to the callbacks that a user would press, and a single rejected database
 * write covers the failure path.
 */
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
import { createSampleProfile } from '@/test/samples'
import { useToolBar } from './useToolBar'

jest.mock('@/components/ToastMessage/showToast')

/**
 * Typed with the app's own params, so the route name and the params of the test screen are checked
 * by the compiler.
 */
const { Navigator, Screen } = createStackNavigator<RouteParams>()

/**
 * Reassigned on every render of `History`. Read `toolBar` again after each `act`: a value taken
 * from it earlier stays as it was in that render.
 */
let toolBar: ReturnType<typeof useToolBar>
let realm: Database

function History() {
  toolBar = useToolBar(useRouteParams<'TRANSACTION_HISTORY'>())
  realm = useRealm()
  return null
}

/**
 * The params become the initial params of the route, so they decide the first view that the hook
 * builds.
 */
async function open(params: RouteParams['TRANSACTION_HISTORY'] = {}) {
  const screen = await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="TRANSACTION_HISTORY" component={History} initialParams={params} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: Providers },
  )
  await waitFor(() => expect(toolBar).toBeDefined())
  return screen
}

const getToastTexts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

// The store is shared by all tests, so the user and the selected profile are set again before each
// one. Clearing the mocks empties the toast calls, which the tests compare as a complete list.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
})
afterEach(() => jest.restoreAllMocks())

/**
 * Reads from the database instead of the hook, so it shows what was really stored. The result is
 * undefined if the profile has no pins.
 */
const getLatestPin = () =>
  getPinsUnpaidUser(realm.all(PinPagesCollection), 'home', (key) => key).at(-1)

/**
 * Mounts the screen twice. The first mount only provides the realm in which the pin is created;
 * the second opens the list from that pin.
 */
async function openPinnedHistory() {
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
  // Initial params count only when a screen mounts, so the first tree has to go before the pin can
  // be passed in.
  await unmount()
  const pinPageData = getLatestPin()
  await open({ pinPageId: pinPageData?._id, pinPageData })
}

test('detects that a list differs from its pin, and updates the pin', async () => {
  await openPinnedHistory()
  // The badge counts three chips: one for the date range and one for each of the two tags. The
  // pinned order is not counted.
  expect(toolBar).toMatchObject({ isChangingPin: false, tags: ['food', 'friends'], badgeFilter: 3 })

  const friendsChip = toolBar.filterTemp.find(({ label }) => label === 'friends')
  await act(() => friendsChip && toolBar.onRemoveFilterOptions(friendsChip))
  expect(toolBar).toMatchObject({ isChangingPin: true, tags: ['food'] })

  const showSheet = jest.spyOn(BottomSheetProviderService, 'show')
  toolBar.onPressChangePin()
  // The options of the sheet are passed as its params, and the first one updates the pin.
  const [update] = (showSheet.mock.lastCall?.[0]?.params ?? []) as PinOption[]
  // Only the next write is rejected. Later calls reach the real method, so pressing the same
  // option again succeeds.
  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await act(async () => update?.onPress?.())
  expect(toolBar.isChangingPin).toBe(true)
  await act(async () => update?.onPress?.())
  expect(toolBar).toMatchObject({ isChangingPin: false, tags: ['food'] })
  // The pin was created with its tags at index 1. An update stores the complete list of filters
  // from `toPinnedFilter`, where the tags are at index 3.
  expect(getLatestPin()?.filters[3]?.codes).toEqual(['food'])
  expect(getToastTexts()).toEqual([
    'Something went wrong, please try again',
    'Pinned page has been edited successfully',
  ])
})

test('keeps the pin if it could not be removed', async () => {
  await openPinnedHistory()
  const showDialog = jest.spyOn(ModalProviderService, 'show')
  toolBar.onPressUnPin()
  const confirm = showDialog.mock.lastCall?.[0]?.onPressYes
  // Copied before the failing attempt, so that the id can be compared with the one after it.
  const { pinPageId } = toolBar

  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await act(async () => confirm?.())
  expect(toolBar.pinPageId).toBe(pinPageId)
  await act(async () => confirm?.())
  // Unpinning clears the id but leaves the list as the user sees it, with both tags still active.
  expect(toolBar).toMatchObject({ pinPageId: '', tags: ['food', 'friends'] })
  expect(getToastTexts()).toEqual([
    'Something went wrong, please try again',
    'Pinned page has been unpinned successfully',
  ])
})

test('replaces the search of the open list with the filters of a chat card', async () => {
  await open()
  await act(() => toolBar.onChangeSearchWords('phở'))
  const filters = [{ type: 'expense' as const, codes: ['play'] }]
  // The new `filters` array differs from the previous one by reference, which makes
  // `useTransactionView` rebuild the view and drop the search.
  await act(() => navigationRef.setParams({ chatScreenParams: { filters } }))
  expect(toolBar).toMatchObject({ expenseTypes: ['play'], searchWords: '' })

  const [playChip] = toolBar.filterTemp
  await act(() => playChip && toolBar.onRemoveFilterOptions(playChip))
  // `setParams` merges, so `chatScreenParams` keeps the same `filters` array. An unrelated param
  // must not bring back the chip that was just removed.
  await act(() => navigationRef.setParams({ id: 'the transaction beside the list' }))
  expect(toolBar.expenseTypes).toEqual([])
})
