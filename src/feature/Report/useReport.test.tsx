/*
 * Renders useReport in a real navigator with the app's store and providers, and reads its latest
 * result from a module variable. The first test replaces the server client and changes the amounts
 * between store updates. The second records a transaction in the device database and follows the
 * report from one period to another.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, waitFor } from '@testing-library/react-native'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import type { RouteParams } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import {
  modifyAccountProfile,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { TransactionReport } from '@/core/types/report'
import { createTransactionRealm } from '@/data/transaction/transactionsOnDevice'
import { Providers } from '@/test/Providers'
import { createSampleProfile, createSampleTransactionData } from '@/test/samples'
import { useReport } from './useReport'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

/**
 * Both variables are filled while Report renders, so neither may be read before open has been
 * called and the screen has appeared.
 */
let realm: Database | undefined
let report: ReturnType<typeof useReport>

/**
 * Each render overwrites report, so a test must read the variable again after an update instead of
 * keeping a copy.
 */
function Report() {
  realm = useRealm()
  report = useReport()
  return null
}

/**
 * The hook reads its route and whether the screen is focused, so it needs a navigator around it.
 * The animation is turned off so that no transition delays the screen.
 */
const open = () =>
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="REPORT" component={Report} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: Providers },
  )

const select = (id: string) => act(() => store.dispatch(setSelectedAccountProfileId(id)))
const totalExpense = () => report.pieChartData.totalExpense

beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue()
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('own', { profileType: 'PERSONAL' }),
      createSampleProfile('home'),
      createSampleProfile('trip'),
    ]),
  )
})
// Restores client.request as well, so the mocked server of the first test does not reach the
// second.
afterEach(() => jest.restoreAllMocks())

/** Mocks the server: returns the expense of each profile, and fails for profiles without one. */
function mockReports(amounts: Partial<Record<string, number>>) {
  // Calling this again in the same test reuses the existing spy and replaces its implementation,
  // which is how a failing server starts to answer.
  const request = jest.spyOn(client, 'request')
  request.mockImplementation(async (_document, variables) => {
    const { filter } = (variables as { params: { filter: { accountProfileId: string } } }).params
    // The amount is looked up during the request, so a test can change the object later and the
    // next request returns the new number.
    const totalAmount = amounts[filter.accountProfileId]
    if (!totalAmount) throw new Error('No connection')
    const expense = { type: 'EXPENSE' as const, totalAmount, amountsByTime: [] }
    const transactionReport: TransactionReport = { amountsByType: [expense] }
    return { transactionReport }
  })
  return request
}

test('reloads the report after every change of the profile or its data, and shows when loading fails', async () => {
  const amounts = { home: 5 }
  mockReports(amounts)
  await select('home')
  await open()
  expect(report).toMatchObject({ hasReport: false, isLoading: true, hasFailed: false })
  await waitFor(() => expect(totalExpense()).toBe(5))

  // The amount changes while the chat is open. Closing the chat triggers the reload, so 6 can
  // appear without any change to the filters.
  await act(() => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.OPEN)))
  amounts.home = 6
  await act(() => store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE)))
  await waitFor(() => expect(totalExpense()).toBe(6))

  amounts.home = 8
  // Marks a transaction as changed in the store, while the profile and filters stay the same.
  await act(() => store.dispatch(onChangeTransaction(true)))
  await waitFor(() => expect(totalExpense()).toBe(8))

  const currencies = [{ code: 'USD', type: 'DEFAULT' as const }]
  await act(() => store.dispatch(modifyAccountProfile({ _id: 'home', currencies })))
  // The currency is part of the key that decides whether an old report may stay. The 8 in the
  // previous currency is hidden at once, even though the new report has the same total.
  expect(report.hasReport).toBe(false)
  await waitFor(() => expect(totalExpense()).toBe(8))

  await select('trip')
  expect(report.hasReport).toBe(false)
  // No amount is defined for "trip", so its request throws. The report of "home" must not stand in
  // for it.
  await waitFor(() => expect(report.hasFailed).toBe(true))
  mockReports({ trip: 7 })
  await act(async () => report.retry())
  await waitFor(() => expect(totalExpense()).toBe(7))
})

test('keeps the previous bars until those of a new period are calculated', async () => {
  await select('own')
  await open()
  await waitFor(() => expect(realm).toBeDefined())
  await act(async () => {
    if (!realm) return
    // The date lies outside the current year, so the 500 is missing from the first report and
    // appears once the period covers all time.
    const date = new Date(2020, 0, 1)
    const recorded = createSampleTransactionData({ accountProfileId: 'own', amount: 500, date })
    await createTransactionRealm(realm, recorded)
  })
  await waitFor(() => expect(report.hasReport).toBe(true))
  expect(report).toMatchObject({ periodKey: 'this-year', barChartData: { data: { length: 24 } } })

  // The first chip is the period filter. Removing it changes the period from this-year to
  // all-the-time.
  const [chip] = report.toolBar.filterTemp
  await act(() => chip && report.toolBar.onRemoveFilterOptions(chip))
  // The period key is stored together with the displayed report, so it stays at this-year until
  // the new report replaces it.
  expect(report).toMatchObject({ isLoading: true, periodKey: 'this-year' })
  await waitFor(() => expect(totalExpense()).toBe(500))
  // The period key and the number of bars change together, from 24 bars to 2.
  expect(report).toMatchObject({ periodKey: 'all-the-time', barChartData: { data: { length: 2 } } })
})
