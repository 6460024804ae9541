/*
 * Runs the settings hook against a server double, once as an account and once as a guest. The
 * account test is one long story in which each step builds on the settings left by the step
 * before, so its blocks cannot be reordered or run alone. Answers are delayed or refused through a
 * spy on the client's request function, and the results are compared both on the screen and on the
 * server.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { queryClient } from '@/core/server/queryClient'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { NOTIFICATION_SETTINGS } from './documents'
import { editNotificationSettings } from './editNotificationSettings'
import { createTriggerNotification } from './reminder'
import { useNotificationSettings } from './useNotificationSettings'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/platform/notifications', () => ({}))
// The double stands in for the client module everywhere, so the hooks and the test's own reads
// talk to the same server state.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('./reminder')

/**
 * Both hooks run in one component, so that signing in as a guest and reading the settings share
 * the same providers.
 */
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

/**
 * Reads from the server directly, past the query cache, to show what was really stored.
 */
const getServerSettings = async () =>
  (await client.request(NOTIFICATION_SETTINGS, {})).notificationSettings

test('keeps the latest settings when answers arrive late or are lost', async () => {
  const screen = await openScreen()
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  // The spy passes requests through to the double unless an answer has been queued for it.
  const request = jest.spyOn(client, 'request')

  // The settings have not been loaded yet, so this change must be ignored.
  screen.current.save({ updateRemind: false })
  await act(async () => void (await getUserProfile()))
  await waitFor(() => expect(screen.current.settings?.updateRemind).toBe(true))

  // An answer from before the change arrives after it.
  const previousSettings = await getServerSettings()
  const lateAnswer = Promise.withResolvers<object>()
  // Only the next request gets the held answer. The read of the previous settings has to come
  // before this line, as it uses the same function and would take that answer itself.
  request.mockReturnValueOnce(lateAnswer.promise)
  // The load is not awaited, because it stays open until the held answer is resolved below.
  await act(async () => void screen.current.load())
  await act(async () => screen.current.save({ updateRemind: false }))
  // The old answer still says updateRemind is true. Saving has cancelled that query, so the answer
  // must not replace the false on the screen.
  await act(async () => lateAnswer.resolve({ notificationSettings: previousSettings }))
  expect(screen.current.settings?.updateRemind).toBe(false)

  // A change that has to be sent again arrives after the next one.
  const lostAnswer = Promise.withResolvers<never>()
  request.mockReturnValueOnce(lostAnswer.promise)
  await act(async () => screen.current.save({ tutorialRemind: false }))
  // The first save is still waiting for its answer here, so two edits of the same field are open
  // at once: false, then true. The later one has to win, even though the first is sent again after
  // it.
  await act(async () => screen.current.save({ tutorialRemind: true }))
  await act(async () => lostAnswer.reject(new Error('offline')))
  // Waits until both saves have settled; before that, the server could still be about to change.
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  expect(await getServerSettings()).toEqual(screen.current.settings)
  expect(screen.current.settings).toMatchObject({ tutorialRemind: true, updateRemind: false })

  // Another device changes the settings while this screen is open.
  const remind = { hour: 3, minute: 15, days: [], isReminded: false }
  const elsewhere = { addTransactionRemind: remind, tutorialRemind: true, updateRemind: false }
  // This call goes around the hook, so the screen's cache still holds the old reminder time. The
  // next save must change updateRemind alone and leave 3:15 on the server.
  await editNotificationSettings(elsewhere)
  await act(async () => screen.current.save({ updateRemind: true }))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  expect(await getServerSettings()).toMatchObject({ ...elsewhere, updateRemind: true })

  // Without a connection, the change is kept, and sent after the next start.
  request.mockRejectedValue(new Error('offline'))
  await act(async () => screen.current.save({ tutorialRemind: false }))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  request.mockRestore()
  // Empties the query cache as a restart would, so the false seen below cannot come from it.
  // loadSettings lays the edit that is still pending over the server's answer.
  queryClient.clear()
  await act(async () => void screen.current.load())
  await waitFor(() => expect(screen.current.settings?.tutorialRemind).toBe(false))
  // The server is checked after the profile has been loaded again, by which time the kept edit
  // must have arrived there.
  await getUserProfile()
  expect(await getServerSettings()).toMatchObject({ tutorialRemind: false, updateRemind: true })
})

test('sets an evening reminder when a guest opens the settings for the first time, but not again', async () => {
  const screen = await openScreen()
  await act(async () => void (await screen.current.startAsGuest()))
  await act(async () => screen.current.load())
  // The reminder is expected at the unconverted hour, 21, although the stored record holds a
  // converted one.
  const evening = { hour: 21, minute: 0 }
  expect(createTriggerNotification).toHaveBeenCalledWith(expect.objectContaining({ time: evening }))

  const remind = { hour: 3, minute: 15, days: [], isReminded: false }
  await act(async () => screen.current.save({ addTransactionRemind: remind }))
  await act(async () => screen.current.load())
  expect(screen.current.settings).toMatchObject({
    addTransactionRemind: remind,
    updateRemind: true,
  })
  // The second load finds the stored record, so it plans nothing, and neither does the save.
  expect(createTriggerNotification).toHaveBeenCalledTimes(1)
})
