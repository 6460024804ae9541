/*
 * Runs the editor's hook against a test double of the server, and replaces single requests to
 * simulate failures. Each test changes pins, closes the editor and opens it again, so the final
 * check reads what was saved and not the local moves. The mocked device type decides whether a
 * move is sent at once or waits for `save`.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { client } from '@/core/server/client'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { Providers } from '@/test/Providers'
import { setUpFamily } from '@/test/setUpFamily'
import type { PinListType } from './quickPinLists'
import { useQuickPins } from './useQuickPins'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

async function openEditor() {
  const { result, unmount } = await renderHook(useQuickPins, { wrapper: Providers })
  const getTitles = () => result.current?.lists.QUICK.map(({ title }) => title)
  const findPin = (title: string, list: PinListType) =>
    result.current.lists[list].find((pin) => pin.title === title)
  // Looks the pin up at the time of the call, because earlier moves change the lists. If the pin
  // is not in the list, nothing happens and the later expectation fails.
  const move = (title: string, from: PinListType) => {
    const pin = findPin(title, from)
    return act(async () => pin && result.current.onChangeQuickPin(pin, from))
  }
  const save = () => act(async () => result.current.onChangeSave())
  return { findPin, getTitles, move, save, unmount }
}

test('saves moves one after another on a phone, and reverts a failed one', async () => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(false)
  await setUpFamily()
  const { findPin, getTitles, move, unmount } = await openEditor()
  await waitFor(() => expect(getTitles()).toEqual(['Add Expense', 'Add Income', 'Exchange Rate']))

  // Keep the real function before spying. Calling `client.request` inside the replacement would
  // call the replacement again without end.
  const { request } = client
  // Only requests that contain this id fail, so the next move can succeed and show that a failure
  // does not block the queue.
  const failingId = findPin('Add Income', 'QUICK')?._id as string
  jest
    .spyOn(client, 'request')
    .mockImplementation((...sent) =>
      JSON.stringify(sent[1]).includes(failingId)
        ? Promise.reject(new Error('No connection'))
        : request(...sent),
    )
  await move('Add Income', 'QUICK')
  await move('Tutorials', 'DEFAULT')
  await waitFor(() =>
    expect(getTitles()).toEqual(['Add Expense', 'Add Income', 'Exchange Rate', 'Tutorials']),
  )
  // Two moves were made but only one request failed, so one message is expected.
  expect(showToast).toHaveBeenCalledTimes(1)

  // If the user closes the editor immediately, the move must be saved when it opens again.
  await move('Exchange Rate', 'QUICK')
  await unmount()
  const next = await openEditor()
  await waitFor(() => expect(next.getTitles()).toEqual(['Add Expense', 'Add Income', 'Tutorials']))
})

test('undoes a move on a tablet although its request got no answer and arrives late', async () => {
  jest.spyOn(DeviceScale, 'isTablet').mockReturnValue(true)
  await setUpFamily()
  const { getTitles, move, save, unmount } = await openEditor()
  const titles = ['Add Expense', 'Add Income', 'Exchange Rate']
  await waitFor(() => expect(getTitles()).toEqual(titles))

  const { request } = client
  // Holds the first request back. The editor sees a timeout, and the test delivers the request
  // later, as a slow network could.
  let deliver = async (): Promise<unknown> => undefined
  jest.spyOn(client, 'request').mockImplementationOnce((...sent) => {
    deliver = () => request(...sent)
    return Promise.reject(new RequestTimeoutError())
  })
  await move('Tutorials', 'DEFAULT')
  await save()
  await deliver()
  // The editor now shows the original pins again, but the server has Tutorials. The second save
  // must still send a removal, which works only because the hook remembers the ids of the failed
  // attempt.
  await move('Tutorials', 'QUICK')
  await save()
  await unmount()
  const next = await openEditor()
  await waitFor(() => expect(next.getTitles()).toEqual(titles))
})
