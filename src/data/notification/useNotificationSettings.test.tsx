import { act, renderHook, waitFor } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { queryClient } from '@/core/server/queryClient'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { NOTIFICATION_SETTINGS } from './documents'
import { createTriggerNotification } from './reminder'
import { sendNotificationSettings } from './sendNotificationSettings'
import { useNotificationSettings } from './useNotificationSettings'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('./reminder')

const useScreen = () => ({
  startAsGuest: useAuthByDDP().loginWithoutAccount,
  ...useNotificationSettings(),
})

async function openScreen() {
  startServer()
  const { result } = await renderHook(useScreen, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

const onServer = async () => (await client.request(NOTIFICATION_SETTINGS, {})).notificationSettings

test('a choice stays, whatever comes late', async () => {
  const screen = await openScreen()
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  const request = jest.spyOn(client, 'request')

  // Nothing is known yet, and nothing may take its place.
  screen.current.save({ updateRemind: false })
  await act(async () => void (await getUserProfile()))
  await waitFor(() => expect(screen.current.settings?.updateRemind).toBe(true))

  // An answer from before the choice comes after it.
  const former = await onServer()
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  await act(async () => void screen.current.load())
  await act(async () => screen.current.save({ updateRemind: false }))
  await act(async () => late.resolve({ notificationSettings: former }))
  expect(screen.current.settings?.updateRemind).toBe(false)

  // A choice that has to be sent again meets the next one.
  const lost = Promise.withResolvers<never>()
  request.mockReturnValueOnce(lost.promise)
  await act(async () => screen.current.save({ tutorialRemind: false }))
  await act(async () => screen.current.save({ tutorialRemind: true }))
  await act(async () => lost.reject(new Error('offline')))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  expect(await onServer()).toEqual(screen.current.settings)
  expect(screen.current.settings).toMatchObject({ tutorialRemind: true, updateRemind: false })

  // Chosen on another device while this screen was open.
  const remind = { hour: 3, minute: 15, days: [], isReminded: false }
  const elsewhere = { addTransactionRemind: remind, tutorialRemind: true, updateRemind: false }
  await sendNotificationSettings(elsewhere)
  await act(async () => screen.current.save({ updateRemind: true }))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  expect(await onServer()).toMatchObject({ ...elsewhere, updateRemind: true })

  // Without a connection it is kept, and sent after the next start.
  request.mockRejectedValue(new Error('offline'))
  await act(async () => screen.current.save({ tutorialRemind: false }))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  request.mockRestore()
  queryClient.clear()
  await act(async () => void screen.current.load())
  await waitFor(() => expect(screen.current.settings?.tutorialRemind).toBe(false))
  await getUserProfile()
  expect(await onServer()).toMatchObject({ tutorialRemind: false, updateRemind: true })
})

test("a guest's first look sets a reminder for the evening, the next one leaves it as it is", async () => {
  const screen = await openScreen()
  await act(async () => void (await screen.current.startAsGuest()))
  await act(async () => screen.current.load())
  const evening = { hour: 21, minute: 0 }
  expect(createTriggerNotification).toHaveBeenCalledWith(expect.objectContaining({ time: evening }))

  const remind = { hour: 3, minute: 15, days: [], isReminded: false }
  await act(async () => screen.current.save({ addTransactionRemind: remind }))
  await act(async () => screen.current.load())
  expect(screen.current.settings).toMatchObject({
    addTransactionRemind: remind,
    updateRemind: true,
  })
  expect(createTriggerNotification).toHaveBeenCalledTimes(1)
})
