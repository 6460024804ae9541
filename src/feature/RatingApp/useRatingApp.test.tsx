/*
 * Runs useRatingApp inside the app's providers, with the server client, the toast and the
 * navigation replaced by mocks. Each test puts a user in the store, renders the hook through
 * openScreen and then calls the returned actions as the screen would. In these checks,
 * isChangedRating is true when no star is selected or the selection equals the saved rating, so
 * false means there is something new to send.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants'
import { client } from '@/core/server/client'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { useRatingApp } from './useRatingApp'

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }))
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/server/client', () => ({ client: { request: jest.fn() } }))

const request = jest.mocked(client.request)

async function openScreen(userId: string) {
  // The user is stored before the hook renders, because the guest test expects no request even
  // from the first render.
  store.dispatch(updateUserInfo({ _id: userId }))
  const { result } = await renderHook(useRatingApp, { wrapper: Providers })
  // The providers may render the hook later than renderHook returns, so result.current can still
  // be null here.
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

beforeEach(() => {
  jest.resetAllMocks()
  // Resetting the mocks also drops the return value of an earlier console spy, so this line has to
  // come second.
  jest.spyOn(console, 'log').mockReturnValue()
})

test('keeps the selected stars when the earlier ratings arrive', async () => {
  // Holding the response back lets the test select 2 stars before the earlier ratings arrive.
  const response = Promise.withResolvers<object>()
  request.mockReturnValueOnce(response.promise)
  const screen = await openScreen('an')
  await act(async () => screen.current.onFinishRating(2))
  await act(async () =>
    response.resolve({
      getAppRatings: [
        { ratingScore: 5, createdAt: '2026-01-01T00:00:00.000Z' },
        { ratingScore: 4, createdAt: '2026-03-01T00:00:00.000Z' },
      ],
    }),
  )
  // With 2 selected and 4 saved, `star || latestRating` gives 2, and 2 differs from 4.
  expect(screen.current).toMatchObject({ defaultRating: 2, isChangedRating: false })

  // Equality with 4 shows that the March rating counts as the saved one, although the response
  // lists it last.
  await act(async () => screen.current.onFinishRating(4))
  expect(screen.current.isChangedRating).toBe(true)
})

test('counts a rating only after the server has accepted it, and loads no earlier ratings for a guest', async () => {
  const dialog = jest.spyOn(ModalProviderService, 'show').mockImplementation(() => {})
  const screen = await openScreen(trialUserId)
  expect(request).not.toHaveBeenCalled()
  await act(async () => screen.current.onFinishRating(5))

  // A refused rating resolves normally with isSuccess false. The saved rating stays 0, so the
  // selected 5 still counts as unsent.
  request.mockResolvedValue({ addAppRating: { isSuccess: false } })
  await act(async () => screen.current.submitStar())
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1))
  expect(screen.current.isChangedRating).toBe(false)

  request.mockResolvedValue({ addAppRating: { isSuccess: true } })
  await act(async () => screen.current.submitStar())
  // The dialog opens 400 ms after success, so the test has to wait for it.
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(1))
  expect(screen.current).toMatchObject({ defaultRating: 5, isChangedRating: true })
})
