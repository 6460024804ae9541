/*
 * Runs the pin hooks against a server double, from signing up to deleting a pin. The steps build
 * on each other: the token must be set before the profile is loaded, and a group profile must be
 * selected before the pins load. Later steps check what happens when edits overlap: a field
 * changed elsewhere survives an edit from an outdated editor, and a deletion older than the edits
 * is refused.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { UPDATE_PIN_PAGE } from './documents'
import type { NewPin } from './pinsOnDevice'
import { useCreatePinPageAPI } from './useCreatePinPageAPI'
import { useGetPinPagesAPI } from './useGetPinPagesAPI'
import { useRemovePinPageAPI } from './useRemovePinPageAPI'
import { useUpdatePinPageAPI } from './useUpdatePinPageAPI'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
// The hooks and this test share this client, so requests sent directly below reach the same server
// double as those of the hooks.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const usePins = () => ({
  pins: useGetPinPagesAPI(),
  create: useCreatePinPageAPI().mutateAsync,
  update: useUpdatePinPageAPI().mutateAsync,
  remove: useRemovePinPageAPI().mutateAsync,
})

/**
 * The dates are numbers because `toServerPin` sends timestamps, so the pin that comes back can be
 * compared with this object directly.
 */
const junePin: NewPin = {
  screen: { name: 'REPORT', path: '/report-pin', params: { isGroup: false } },
  title: 'June',
  iconName: 'chart',
  color: 'ACCENT5',
  filters: [{ type: 'date-range', codes: ['custom'], from: 1000, to: 2000 }],
  sort: { type: 1, orderBy: 11, groupBy: 3 },
}

test('creates, updates and deletes a pin on the server', async () => {
  startServer()
  const { result } = await renderHook(usePins, { wrapper: Providers })
  // The result is null until the hooks have rendered inside the providers.
  await waitFor(() => expect(result.current).not.toBeNull())
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  let accountProfileId = ''
  await act(async () => {
    await getUserProfile()
    await addNewPremiumProfile('GROUP', false)
    accountProfileId = store.getState().accountProfile.accountProfiles[0]?._id ?? ''
    store.dispatch(setSelectedAccountProfileId(accountProfileId))
  })
  const getCustomPins = () => result.current.pins.data?.filter(({ type }) => type === 'CUSTOM')
  // Waits for the first load. These four are not custom pins, so `getCustomPins` is still empty.
  await waitFor(() => expect(result.current.pins.data).toHaveLength(4))

  await act(() => result.current.create({ ...junePin, accountProfileId }))
  await waitFor(() => expect(getCustomPins()).toMatchObject([junePin]))
  const _id = getCustomPins()?.[0]?._id ?? ''
  await act(() => result.current.update({ _id, changes: { title: 'July' } }))
  await waitFor(() => expect(getCustomPins()).toMatchObject([{ ...junePin, title: 'July' }]))
  const [read] = getCustomPins() ?? []
  // Bypasses the hooks, so no list is refreshed and the cached pin still has the colour `ACCENT5`.
  await client.request(UPDATE_PIN_PAGE, { pinpage: { _id, color: 'ACCENT1' } })
  // The editor has not loaded the new colour, and sends all the fields that it shows.
  await act(() =>
    result.current.update({ _id, read, changes: { title: 'August', color: junePin.color } }),
  )
  // The colour sent equals the one in `read`, `ACCENT5`, so it is dropped and only the title goes
  // out. `ACCENT1` therefore stays.
  await waitFor(() =>
    expect(getCustomPins()).toMatchObject([{ title: 'August', color: 'ACCENT1' }]),
  )

  // The deletion arrives late, after the edits.
  const { request } = client
  // Dates the deletion one second back, so that it counts as older than the edits just made.
  const editTimes = { isDeleted: Date.now() - 1000 }
  // Replaces the extensions of each request with the old edit time. The mock calls the `request`
  // taken from the client before, as calling `client.request` would loop forever.
  const requests = jest
    .spyOn(client, 'request')
    .mockImplementation((document, variables) => request(document, variables, { editTimes }))
  await act(() => expect(result.current.remove(_id)).rejects.toThrow())
  expect(showToast).toHaveBeenCalledWith({
    type: 'info',
    text1: 'This has changed in the meantime. Please open it again',
  })
  // Without this, the next deletions would carry the old time and be refused as well.
  requests.mockRestore()

  await act(() => result.current.remove(_id))
  // Deletes it again, as if the first answer had been lost.
  await act(() => result.current.remove(_id))
  // The pin leaves the list through `removeCachedPin`, without a reload. The refetch that follows
  // checks that the server has deleted it too.
  await waitFor(() => expect(getCustomPins()).toEqual([]))
  await act(() => result.current.pins.refetch())
  expect(getCustomPins()).toEqual([])
})
