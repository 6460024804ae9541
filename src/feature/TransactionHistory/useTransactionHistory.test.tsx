/*
 * Runs the history hook inside a navigator and the app's providers, against a server double in
 * place of the network client. A component without output publishes the latest hook result in a
 * module variable, which the tests read through getDescriptions and drive through its callbacks.
 * The first test fills the ledger, and the second one builds on what is left of it, so their order
 * matters. The expected row counts follow from pages of 20 transactions.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, waitFor } from '@testing-library/react-native'
import type { RouteParams } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { updateDeletedTransactionId } from '@/core/store/slices/transaction'
import { store } from '@/core/store/store'
import { CREATE_TRANSACTION, DELETE_TRANSACTION } from '@/data/transaction/documents'
import { Providers } from '@/test/Providers'
import { createSampleTransactionInput } from '@/test/samples'
import { setUpFamily } from '@/test/setUpFamily'
import { useTransactionHistory } from './useTransactionHistory'

// Jest lifts this call above the imports, so the client imported here and the one behind the hook
// are the same object. That is why a spy on client.request also catches the requests of the
// screen.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const { Navigator, Screen } = createStackNavigator<RouteParams>()

let history: ReturnType<typeof useTransactionHistory>['history']

/**
 * Reassigns history on each render, so an expectation inside waitFor reads the newest state at
 * each attempt.
 */
function History() {
  history = useTransactionHistory().history
  return null
}

const open = () =>
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="TRANSACTION_HISTORY" component={History} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: Providers },
  )

/**
 * Gives one inner array per section, so the expectations cover grouping as well as order.
 * toMatchObject compares the number of sections exactly, while {} accepts any section and {
 * length: 19 } checks only its row count.
 */
const getDescriptions = () =>
  history.sections.map(({ transactions }) => transactions.map(({ description }) => description))

const record = (description: string, date: Date) =>
  client.request(CREATE_TRANSACTION, {
    transaction: createSampleTransactionInput(getSelectedProfileId(), {
      description,
      date: date.getTime(),
    }),
  })

beforeAll(setUpFamily)

test('loads a server ledger page by page, and removes deleted transactions from the list', async () => {
  // Makes 26 transactions on three days. The first page of 20 holds the one of January 3 and 19 of
  // January 2. The other 6 are 5 more of January 2 and the one of January 1, so a day split
  // between pages must become a single section of 24.
  for (let hour = 0; hour < 24; hour++) await record(`${hour}`, new Date(2025, 0, 2, hour))
  await record('the day before', new Date(2025, 0, 1))
  const deleted = await record('a mistake', new Date(2025, 0, 3))

  await open()
  await waitFor(() => expect(getDescriptions()).toMatchObject([['a mistake'], { length: 19 }]))
  await act(async () => history.onEndReached?.())
  await waitFor(() =>
    expect(getDescriptions()).toMatchObject([{}, { length: 24 }, ['the day before']]),
  )

  const id = deleted.createTransaction?._id ?? ''
  await client.request(DELETE_TRANSACTION, { id })
  await act(() => store.dispatch(updateDeletedTransactionId(id)))
  await waitFor(() => expect(getDescriptions()).toMatchObject([{ length: 24 }, ['the day before']]))

  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  // This is the only row of its section, so the section must go too. It stays on the server, where
  // the next test finds it again.
  const lastId = history.sections[1]?.transactions[0]?._id ?? ''
  await act(() => store.dispatch(updateDeletedTransactionId(lastId)))
  // There is no waitFor here, because the row must disappear without an answer from the server. It
  // must also stay away after both requests have failed.
  expect(getDescriptions()).toMatchObject([{ length: 24 }])
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))
  expect(getDescriptions()).toMatchObject([{ length: 24 }])
  request.mockRestore()
})

test('loads both the new list and the next page if the user reaches the end during a reload', async () => {
  const { unmount } = await open()
  await waitFor(() => expect(getDescriptions()).toMatchObject([{ length: 20 }]))
  await record('just now', new Date(2025, 0, 4))
  // Taken before the spy replaces it, so that the delayed call reaches the double and not the mock
  // again.
  const { request } = client
  const response = Promise.withResolvers<void>()
  const requests = jest.spyOn(client, 'request').mockImplementationOnce(async (...query) => {
    await response.promise
    return request(...query)
  })
  await act(() => history.reload())
  // The reload must be waiting for its response before the end is reached, or the two would not
  // overlap.
  await waitFor(() => expect(requests).toHaveBeenCalled())
  await act(() => history.onEndReached?.())
  await act(async () => response.resolve())
  await waitFor(() => expect(getDescriptions()).toMatchObject([['just now'], { length: 24 }, {}]))

  // After a failure, the list must offer a retry instead of looking complete.
  await unmount()
  // Otherwise the next screen would start with the cached list.
  queryClient.clear()
  await open()
  await waitFor(() => expect(getDescriptions()).toMatchObject([{}, { length: 19 }]))
  expect(history.onRetryMore).toBeUndefined()
  requests.mockRejectedValue(new Error('No connection'))
  await act(() => history.onEndReached?.())
  await waitFor(() => expect(history.onRetryMore).toBeDefined())
  requests.mockRestore()
  await act(() => history.onRetryMore?.())
  await waitFor(() => expect(getDescriptions()).toMatchObject([{}, { length: 24 }, {}]))
  expect(history.onRetryMore).toBeUndefined()
})

test('shows that the list could not be loaded, and lets the user retry', async () => {
  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  await open()
  await waitFor(() => expect(history).toMatchObject({ hasFailed: true, isLoading: false }))
  request.mockRestore()
  await act(() => history.reload())
  // The empty object matches any totals but not undefined, so the totals must have arrived too.
  await waitFor(() => expect(history).toMatchObject({ hasFailed: false, totals: {} }))
})
