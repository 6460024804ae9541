/*
 * Runs the transaction hooks against a test double of the server and checks what ends up recorded
 * when answers are lost, requests arrive late or two devices act at once. Most tests spy on
 * `client.request` to lose, delay or replace answers, then read the list, a thread or a single
 * transaction back. The family is set up once and nothing here resets the store between tests, so
 * each test uses payment ids of its own. The second test also counts all rows of the profile and
 * relies on the first one having deleted its lunch.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { deleteUserOutbox } from '@/core/store/slices/outbox'
import { updateDeletedTransactionId } from '@/core/store/slices/transaction'
import { store } from '@/core/store/store'
import { requestThreadMessages } from '@/data/chat/requestThreadMessages'
import { Providers } from '@/test/Providers'
import { createSampleTransactionInput } from '@/test/samples'
import { setUpFamily } from '@/test/setUpFamily'
import { CREATE_TRANSACTION, UPDATE_TRANSACTION } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { useCreateTransactionAPI } from './useCreateTransactionAPI'
import { useDeleteTransactionAPI } from './useDeleteTransactionAPI'
import { useGetTransactionDetailAPI } from './useGetTransactionDetailAPI'
import { useGetTransactionsAPI } from './useGetTransactionsAPI'
import { useUpdateTransactionAPI } from './useUpdateTransactionAPI'

jest.mock('@/core/navigation/navigationRef')
// The hooks and this file import the same `client`, so a spy on its `request` also catches what
// the hooks send.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

/** The id of the transaction that the screen shows. */
let shownId = ''

/**
 * Reads `shownId` while rendering, so a new id takes effect only after a rerender.
 */
function useTransactions() {
  const detail = useGetTransactionDetailAPI({ id: shownId, isGroup: false })
  // An `orderBy` of 11 is the descending order of sort 1, because 1 * 10 + 1 = 11, as in
  // `isDescending`.
  const list = useGetTransactionsAPI({
    filterSortParams: {
      currency: 'VND',
      filter: { accountProfileId: getSelectedProfileId() },
      sortGroup: { sortBy: 1, orderBy: 11, groupBy: 1 },
    },
    isGroup: false,
  })
  return {
    create: useCreateTransactionAPI().mutateAsync,
    update: useUpdateTransactionAPI().mutateAsync,
    remove: useDeleteTransactionAPI().mutateAsync,
    readDetail: detail.refetch,
    detail: detail.data,
    readList: list.refetch,
    list: list.data,
    hasNextPage: list.hasNextPage,
  }
}

async function open() {
  const { result, rerender } = await renderHook(useTransactions, { wrapper: Providers })
  // `result.current` is null until the hook has rendered inside the providers.
  await waitFor(() => expect(result.current).not.toBeNull())
  return { result, rerender }
}

/**
 * A function rather than a constant, because the selected profile is known only after
 * `setUpFamily` has run.
 */
const lunch = () =>
  createSampleTransactionInput(getSelectedProfileId(), { category: 'play', tags: ['food'] })

const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)
const signals = () => store.getState().transaction
const isCovered = () => store.getState().loading.isLoadingRoot

beforeAll(setUpFamily)
// Empties the recorded calls, so that `toasts()` holds only those of the current test.
beforeEach(() => jest.clearAllMocks())
// Puts back the real `request`, `console.log` and `Date.now`, even if a test fails halfway.
afterEach(() => jest.restoreAllMocks())

test('marks a transaction as changed or deleted until the open details and lists have loaded again', async () => {
  const { result, rerender } = await open()
  const { createTransaction } = await act(() =>
    result.current.create({ paymentId: 'lunch', transaction: lunch() }),
  )

  // The hook was first rendered with an empty id. It asks for this transaction only after the
  // rerender below.
  shownId = createTransaction?._id ?? ''
  await act(() => result.current.update({ id: shownId, transaction: { amount: 50_000 } }))
  expect(signals().editedTransactionId).toBe(shownId)
  await rerender(undefined)
  await act(() => result.current.readDetail())
  // The update sent nothing but the amount, so the tags must survive it. `toMatchObject` compares
  // the length of arrays, so the history must have exactly two entries.
  expect(result.current.detail).toMatchObject({
    amount: 50_000,
    tags: ['food'],
    editHistory: [{ type: 'info' }, { type: 'new' }],
  })
  expect(signals().editedTransactionId).toBe('')

  await act(() => result.current.readList())
  // One page with one group and one transaction; the empty object matches whatever its fields are.
  // The total already follows the edited amount.
  expect(result.current.list).toMatchObject([
    { nextPage: null, totalExpense: 50_000, transactionGroups: [{ transactions: [{}] }] },
  ])
  expect(result.current.hasNextPage).toBe(false)
  await act(() => result.current.remove(shownId))
  expect(signals().deletedTransactionId).toBe(shownId)
  await act(() => result.current.readList())
  expect(signals().deletedTransactionId).toBe('')
  expect(result.current.list).toMatchObject([{ transactionGroups: [] }])

  // The screen still shows the deleted transaction. A refused change tells the user that it was deleted.
  jest.spyOn(console, 'log').mockReturnValue()
  await act(async () => {
    const change = result.current.update({ id: shownId, transaction: { amount: 1 } })
    await expect(change).rejects.toThrow('Not allowed')
  })
  // The signal is set even though the server refused the change.
  expect(signals().editedTransactionId).toBe(shownId)
  // Unlike the update, a second deletion does not reject. It only shows the toast.
  await act(() => result.current.remove(shownId))
  const deleted = 'This transaction has already been deleted'
  expect(toasts().slice(-2)).toEqual([deleted, deleted])
})

test('records a payment once when its answer is lost, with the corrections made since', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const { result } = await open()
  // The payments of this test share this time, and the first and third agree in all other fields
  // too. They stay apart only through the millisecond that `chooseDate` puts into the date.
  const midnight = new Date(2025, 0, 2).getTime()
  const coffee = { ...lunch(), amount: 20_000, date: midnight, description: 'Coffee' }
  const record = (paymentId: string, changes = {}) =>
    act(() =>
      result.current
        .create({ paymentId, transaction: { ...coffee, ...changes } })
        .then(({ createTransaction }) => createTransaction?.description)
        .catch(() => 'failed'),
    )
  // Taken before the spy replaces it, so that the mocks can still reach the server double.
  const { request } = client
  // Only answers to creations and updates get lost. Queries still work, so a new attempt can look
  // for the payment.
  const lost: unknown[] = [CREATE_TRANSACTION, UPDATE_TRANSACTION]
  const loseAnswers = (error: Error) =>
    jest.spyOn(client, 'request').mockImplementation(async (document, variables) => {
      // The server carries out the request before the error is thrown. The third argument, which
      // holds the payment id, is not passed on, so the payment has to be found by other means.
      const answer = await request(document, variables)
      if (lost.includes(document)) throw error
      return answer
    })

  loseAnswers(new Error('Network request failed'))
  // No creation gets an answer here, so this succeeds only because the automatic retry finds the
  // record that the first attempt left behind.
  expect(await record('first')).toBe('Coffee')
  // After a timeout, the app does not retry automatically.
  loseAnswers(new RequestTimeoutError())
  expect(await record('second')).toBe('failed')
  // The record with 20,000 is found, but the answer to its correction to 25,000 is lost as well.
  // The next attempt must turn the same record into 30,000.
  expect(await record('second', { amount: 25_000 })).toBe('failed')
  jest.restoreAllMocks()
  await record('second', { amount: 30_000, description: 'Two coffees' })
  await record('third')

  const readRows = async () => {
    await act(() => result.current.readList())
    return result.current.list?.flatMap(({ transactionGroups }) =>
      transactionGroups.flatMap(({ transactions }) => transactions),
    )
  }
  const notes = (await readRows())?.map(({ description }) => description)
  // The first and third payments are equal but remain two records, while three attempts at the
  // second left only one.
  expect(notes?.sort()).toEqual(['Coffee', 'Coffee', 'Two coffees'])

  // The payment is corrected on another device while the form is open. Only the fields edited here may change.
  loseAnswers(new RequestTimeoutError())
  expect(await record('fourth', { description: 'Tea' })).toBe('failed')
  jest.restoreAllMocks()
  const tea = (await readRows())?.find(({ description }) => description === 'Tea')
  await client.request(UPDATE_TRANSACTION, { id: tea?._id, transaction: { amount: 22_000 } })
  // The form still holds 20,000 while the server has 22,000. Only the description differs from
  // what this device sent before, so only the description is corrected.
  await record('fourth', { description: 'Green tea' })
  const rows = await readRows()
  // One record for each of the four payment ids.
  expect(rows).toHaveLength(4)
  expect(rows).toContainEqual(expect.objectContaining({ amount: 22_000, description: 'Green tea' }))
})

describe('a payment whose first request arrives late', () => {
  // Saves a form whose first request is held back: the app sees a timeout, and the server gets the
  // request only when the test calls `deliver`.
  const openForm = async (paymentId: string) => {
    jest.spyOn(console, 'log').mockReturnValue()
    const { result } = await open()
    const transaction = { ...lunch(), date: new Date(2025, 0, 3).getTime(), description: paymentId }
    const { request } = client
    const requests = jest.spyOn(client, 'request')
    let deliver: () => Promise<unknown> = async () => {}
    requests.mockImplementationOnce(async (...sent) => {
      // Passes on all arguments, including the payment id, so the server can recognise the late
      // request as the same payment.
      deliver = () => request(...sent)
      throw new RequestTimeoutError()
    })
    const save = (amount: number) =>
      act(() =>
        result.current.create({ paymentId, transaction: { ...transaction, amount } }).then(
          ({ createTransaction }) => createTransaction?._id ?? '',
          () => 'failed',
        ),
      )
    expect(await save(50_000)).toBe('failed')
    const readAmounts = async () => {
      await act(() => result.current.readList())
      // The list also contains payments of other tests. The description, which equals the payment
      // id, picks out those of this form.
      return result.current.list
        ?.flatMap(({ transactionGroups }) => transactionGroups)
        .flatMap(({ transactions }) => transactions)
        .flatMap(({ description, amount }) => (description === paymentId ? amount : []))
    }
    return { save, requests, request, deliver, readAmounts, remove: result.current.remove }
  }

  test('is recorded as the user saved it last', async () => {
    const { save, deliver, readAmounts } = await openForm('corrected')
    await save(60_000)
    // The server already has this payment id with 60,000, so the late request for 50,000 must
    // neither add a record nor change the amount.
    await deliver()
    expect(await readAmounts()).toEqual([60_000])
  })

  test('is recorded as the user saved it last, even if both requests arrive together', async () => {
    const { save, requests, request, deliver, readAmounts } = await openForm('overtaken')
    requests.mockImplementation(async (...sent) => {
      if (sent[0] === CREATE_TRANSACTION) {
        // The held request comes first and creates the record with 50,000. The one for 60,000 then
        // counts as a repetition, and its answer is lost.
        await deliver()
        await request(...sent)
        throw new RequestTimeoutError()
      }
      return request(...sent)
    })
    expect(await save(60_000)).toBe('failed')
    requests.mockImplementation(request)
    // This attempt sends the same 60,000 as the one before, so comparing the two shows no
    // difference. The amount is corrected only because the outbox kept it in `unsure` after the
    // change from 50,000.
    await save(60_000)
    expect(await readAmounts()).toEqual([60_000])
  })

  test('stays deleted unless the user saves it again', async () => {
    const { save, deliver, readAmounts, remove } = await openForm('deleted')
    // The second save creates the record, since the first request has not arrived yet, and the
    // record is then deleted.
    await act(async () => remove(await save(50_000)))
    await deliver()
    expect(await readAmounts()).toEqual([])
    // The saved record turns out to be deleted, so a new payment is recorded with the deleted
    // record's id as its payment id. The next save takes the same path and finds that new record
    // instead of adding a third.
    await save(50_000)
    await save(50_000)
    expect(await readAmounts()).toEqual([50_000])
  })
})

describe('a payment from the chat', () => {
  const home = () => ({
    accountProfileId: getSelectedProfileId(),
    type: 'EXPENSE',
    currency: 'VND',
  })
  const openChat = async () =>
    (await renderHook(() => useCreateTransactionAPI(true), { wrapper: Providers })).result
  /** Returns how many transactions a thread reports. */
  const countTransactions = async (threadId: string) => {
    const messages = await requestThreadMessages(threadId)
    // Several messages can carry the same transaction, so distinct ids are counted. A message
    // without a transaction would add `undefined` as one more.
    return new Set(messages.map(({ payload }) => payload?.[0]?.editedTransaction?._id)).size
  }

  // The changes are made on the server after the answer was lost. The repeated attempt must find
  // the payment despite them and must not undo them.
  test.each<[string, TransactionInput]>([
    ['amount', { amount: 35_000 }],
    ['day and amount', { date: Date.UTC(2025, 0, 2), amount: 35_000 }],
    ['currency', { currency: 'USD' }],
    ['type', { type: 'INCOME', category: 'active-income' }],
  ])(
    'is recorded once when its answer is lost and its %s corrected',
    async (corrected, changes) => {
      jest.spyOn(console, 'log').mockReturnValue()
      const chat = await openChat()
      // Each case has its own payment id and thread, so that it cannot find the payment of another
      // case.
      const payment = {
        paymentId: `coffee ${corrected}`,
        chatHistoryId: `thread ${corrected}`,
        transaction: { ...home(), amount: 30_000 },
      }
      const record = () => act(() => chat.current.mutateAsync(payment).catch(() => undefined))
      const { request } = client
      jest.spyOn(client, 'request').mockImplementation(async (document, variables) => {
        await request(document, variables)
        throw new RequestTimeoutError()
      })
      expect(await record()).toBeUndefined()
      jest.restoreAllMocks()

      const [card] = await requestThreadMessages(payment.chatHistoryId)
      const id = card?.payload?.[0]?.editedTransaction?._id
      await client.request(UPDATE_TRANSACTION, { id, transaction: changes })
      // The later `date` replaces the one from `changes`, so the answer only needs to have some
      // date.
      expect(await record()).toMatchObject({
        createTransaction: { _id: id, ...changes, date: expect.anything() },
      })
      expect(await countTransactions(payment.chatHistoryId)).toBe(1)
    },
  )

  test('is not corrected when the answer omits the members of the bill', async () => {
    const chat = await openChat()
    // Echoes the sent transaction, including its date, but without the members. The equal date
    // shows that this device created the payment, so the missing members must not lead to a
    // correction.
    const requests = jest.spyOn(client, 'request').mockImplementation(async (_, variables) => ({
      createTransaction: { ...Object(variables).transaction, _id: 'bill', splitFor: null },
    }))
    const splitFor = [{ memberId: 'an', amount: 90_000 }]
    const transaction = { ...home(), amount: 90_000, splitFor }
    await act(() => chat.current.mutateAsync({ paymentId: 'bill', transaction }))
    // The creation is the only request; a correction would be a second one.
    expect(requests).toHaveBeenCalledTimes(1)
    jest.restoreAllMocks()
  })

  test('is recorded once when two devices show the same card, but twice for two cards', async () => {
    const chat = await openChat()
    const pay = (paymentId: string) =>
      act(async () => {
        const transaction = { ...home(), amount: 90_000 }
        const payment = { paymentId, chatHistoryId: 'pizza', isOnCard: true, transaction }
        const { createTransaction } = await chat.current.mutateAsync(payment)
        // The other device does not have the outbox of this one.
        store.dispatch(deleteUserOutbox(store.getState().user.userInfo?._id ?? ''))
        return createTransaction?._id
      })
    const first = await pay('card')
    // After ten minutes, the server no longer recognises a repeated request.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000)
    // The outbox is empty and the server no longer knows the id, so the payment can only be found
    // through its card in the thread.
    expect(await pay('card')).toBe(first)
    expect(await pay('another card')).not.toBe(first)

    // Both devices have looked for the payment before either recorded it, and the server ignores the payment id.
    const { request } = client
    // The single implementation is used up first: the search in the thread gets an empty answer
    // and finds nothing. The creation then goes through without its payment id and makes a second
    // record.
    jest
      .spyOn(client, 'request')
      .mockImplementation((document, variables) => request(document, variables))
      .mockImplementationOnce(async () => ({}))
    const duplicateId = await pay('card')
    const isDeleted = async () => (await requestTransaction({ id: duplicateId }))?.isDeleted
    // The duplicate is deleted in the background after `pay` has returned, so the test has to wait
    // for it. The older record is the one that stays.
    await waitFor(async () => expect(await isDeleted()).toBe(true))
    expect(await requestTransaction({ id: first })).toMatchObject({ isDeleted: false })
  })
})

test('shows one error when the user saves without a connection', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const { result } = await open()
  const request = jest
    .spyOn(client, 'request')
    .mockRejectedValue(new Error('Network request failed'))
  await act(async () => {
    await expect(
      result.current.create({ paymentId: 'dinner', transaction: lunch() }),
    ).rejects.toThrow()
  })
  // The first attempt and one automatic retry. The user still sees a single toast.
  expect(request).toHaveBeenCalledTimes(2)
  expect(toasts()).toEqual(['No Internet Connection'])

  store.dispatch(updateDeletedTransactionId('gone'))
  // The server is still out of reach, yet the signal must be cleared, or it would outlast the
  // failed load.
  await act(() => result.current.readList())
  expect(signals().deletedTransactionId).toBe('')
})

test('does not report a deletion as made by another user when its answer was lost', async () => {
  const { result } = await open()
  const { createTransaction } = await act(() =>
    result.current.create({ paymentId: 'tea', transaction: lunch() }),
  )
  const { request } = client
  // Only the first request loses its answer, after the server has deleted the transaction. The
  // retry finds it already deleted, and `requestDeletion` turns that answer into a success.
  jest.spyOn(client, 'request').mockImplementationOnce(async (document, variables) => {
    await request(document, variables)
    throw new Error('Network request failed')
  })
  const { deleteTransaction } = await act(() => result.current.remove(createTransaction?._id ?? ''))
  expect(deleteTransaction?.isSuccess).toBe(true)
  expect(toasts()).toEqual([])
})

test('shows the loading overlay only when a deletion is slow', async () => {
  const { result } = await open()
  let answer = (_: unknown) => {}
  // The promise stays pending until the test calls `answer`, which its executor sets at once.
  jest.spyOn(client, 'request').mockReturnValue(new Promise((resolve) => (answer = resolve)))
  jest.useFakeTimers()
  let removal: Promise<unknown> | undefined
  await act(async () => {
    // Not awaited, because the removal cannot finish before the answer is given below.
    removal = result.current.remove('slow')
  })
  // The overlay must still be hidden after 400 ms and visible after 500 ms, so its delay has to
  // lie between the two.
  await act(async () => jest.advanceTimersByTime(400))
  expect(isCovered()).toBe(false)
  await act(async () => jest.advanceTimersByTime(100))
  expect(isCovered()).toBe(true)
  jest.useRealTimers()
  await act(async () => {
    answer({ deleteTransaction: { _id: 'slow' } })
    await removal
  })
  expect(isCovered()).toBe(false)
})
