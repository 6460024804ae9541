import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, waitFor } from '@testing-library/react-native'
import type { RouteParams } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { updateDeletedTransactionId } from '@/core/store/slices/transaction'
import { store } from '@/core/store/store'
import { CREATE_TRANSACTION, DELETE_TRANSACTION } from '@/data/transaction/documents'
import { openFamily } from '@/test/openFamily'
import { Providers } from '@/test/Providers'
import { transactionInput } from '@/test/samples'
import { useTransactionHistory } from './useTransactionHistory'

jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const { Navigator, Screen } = createStackNavigator<RouteParams>()

let history: ReturnType<typeof useTransactionHistory>['history']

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

const notes = () =>
  history.sections.map(({ transactions }) => transactions.map(({ description }) => description))

const record = (description: string, date: Date) =>
  client.request(CREATE_TRANSACTION, {
    transaction: transactionInput(selectedProfileId(), { description, date: date.getTime() }),
  })

beforeAll(openFamily)

test('a ledger of the server is read page by page, and follows what is deleted beside it', async () => {
  for (let hour = 0; hour < 24; hour++) await record(`${hour}`, new Date(2025, 0, 2, hour))
  await record('the day before', new Date(2025, 0, 1))
  const deleted = await record('a mistake', new Date(2025, 0, 3))

  await open()
  await waitFor(() => expect(notes()).toMatchObject([['a mistake'], { length: 19 }]))
  await act(async () => history.onEndReached?.())
  await waitFor(() => expect(notes()).toMatchObject([{}, { length: 24 }, ['the day before']]))

  const id = deleted.createTransaction?._id ?? ''
  await client.request(DELETE_TRANSACTION, { id })
  await act(() => store.dispatch(updateDeletedTransactionId(id)))
  await waitFor(() => expect(notes()).toMatchObject([{ length: 24 }, ['the day before']]))

  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  const lastId = history.sections[1]?.transactions[0]?._id ?? ''
  await act(() => store.dispatch(updateDeletedTransactionId(lastId)))
  expect(notes()).toMatchObject([{ length: 24 }])
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))
  expect(notes()).toMatchObject([{ length: 24 }])
  request.mockRestore()
})

test('who reaches the end while the list is loaded anew gets the new list and the next page', async () => {
  const { unmount } = await open()
  await waitFor(() => expect(notes()).toMatchObject([{ length: 20 }]))
  await record('just now', new Date(2025, 0, 4))
  const { request } = client
  const line = Promise.withResolvers<void>()
  const asked = jest.spyOn(client, 'request').mockImplementationOnce(async (...query) => {
    await line.promise
    return request(...query)
  })
  await act(() => history.reload())
  await waitFor(() => expect(asked).toHaveBeenCalled())
  await act(() => history.onEndReached?.())
  await act(async () => line.resolve())
  await waitFor(() => expect(notes()).toMatchObject([['just now'], { length: 24 }, {}]))

  // Without the next page, the history would seem to begin where the last one ends.
  await unmount()
  // The list goes with its screen, a moment later.
  queryClient.clear()
  await open()
  await waitFor(() => expect(notes()).toMatchObject([{}, { length: 19 }]))
  expect(history.onRetryMore).toBeUndefined()
  asked.mockRejectedValue(new Error('No connection'))
  await act(() => history.onEndReached?.())
  await waitFor(() => expect(history.onRetryMore).toBeDefined())
  asked.mockRestore()
  await act(() => history.onRetryMore?.())
  await waitFor(() => expect(notes()).toMatchObject([{}, { length: 24 }, {}]))
  expect(history.onRetryMore).toBeUndefined()
})

test('a list without an answer says so, and another try brings it', async () => {
  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  await open()
  await waitFor(() => expect(history).toMatchObject({ hasFailed: true, isLoading: false }))
  request.mockRestore()
  await act(() => history.reload())
  await waitFor(() => expect(history).toMatchObject({ hasFailed: false, totals: {} }))
})
