/*
 * Checks which route and params openPin hands to `navigate`, and what it returns. Navigation is
 * mocked, so the assertions look at the last call instead of a rendered screen. The last test
 * loads its pins through the query hook and the server double, so it also catches a default pin
 * whose screen openPin does not handle.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import { useGetPinPagesAPI } from '@/data/pinPage/useGetPinPagesAPI'
import { Providers } from '@/test/Providers'
import { setUpFamily } from '@/test/setUpFamily'
import { openPin } from './openPin'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * As a `CUSTOM` pin it passes its own id as `pinPageId`; a `DEFAULT` pin would pass an empty one.
 */
const createPin = (screen: PinnedScreen, type: PinnedPage['type'] = 'CUSTOM'): PinnedPage => ({
  _id: 'pin',
  type,
  screen,
  title: 'Pin',
  iconName: 'star',
  color: 'ACCENT1',
  filters: [],
})

// The group flag matters for expenses only: sending money in a group still yields just
// `isSendMoney`.
test.each([
  ['/add-expense', false, { isIncome: false }],
  ['/add-expense', true, { isIncome: false, isExpenseGroup: true }],
  ['/add-income', false, { isIncome: true }],
  ['/add-send-money', true, { isSendMoney: true }],
])('opens the form for %s (in a group: %s)', (path, isGroup, params) => {
  openPin(createPin({ name: 'TRANSACTION_CRUD', path }, 'DEFAULT'), isGroup)
  expect(navigate).toHaveBeenLastCalledWith('TRANSACTION_CRUD', params)
})

test('passes the pin to the screen, and only params that the screen knows', () => {
  // The number 7 arrives as the text '7', and `isChat` is dropped.
  const pin = createPin({ name: 'TRANSACTION_DETAIL', params: { id: 7, isChat: true } })
  expect(openPin(pin, false)).toBe(true)
  const params = { id: '7', pinPageId: 'pin', pinPageData: pin }
  expect(navigate).toHaveBeenLastCalledWith('TRANSACTION_DETAIL', params)
  expect(openPin(createPin({ name: 'SIGN_IN' }), false)).toBe(false)
})

test.each([
  ['next to the list', true, 'TRANSACTION_HISTORY'],
  ['on a separate screen', false, 'TRANSACTION_DETAIL'],
])('opens a transaction that was pinned on a tablet %s', (_, isTablet, screen) => {
  // openPin calls `isTablet` each time it opens such a pin, so the spy takes effect even after the
  // import.
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(isTablet)
  openPin(createPin({ name: 'TRANSACTION_HISTORY', params: { id: 'lunch' } }), false)
  expect(navigate).toHaveBeenLastCalledWith(screen, expect.objectContaining({ id: 'lunch' }))
})

test('opens all default pins of a new family profile, including the jars and their settings', async () => {
  await setUpFamily()
  const { result } = await renderHook(useGetPinPagesAPI, { wrapper: Providers })
  // Without this wait the list could still be empty, and the filter below would pass without
  // checking a pin.
  await waitFor(() => expect(result.current?.data?.length).toBeGreaterThan(0))
  const pins = result.current.data ?? []
  // Comparing the rejected pins with an empty array makes a failure show which ones they are.
  expect(pins.filter((pin) => !openPin(pin, false))).toEqual([])
  expect(pins.map(({ screen }) => screen.name)).toEqual(
    expect.arrayContaining([
      'JARS_BUDGETING_MANAGEMENT',
      'INCOME_AUTO_SPLIT',
      'LOW_BUDGET_WARNING',
    ]),
  )
})
