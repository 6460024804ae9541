import { prepareJourney } from './journey'

const { newUser } = prepareJourney()

/**
 * The size of the scripts that the sign-in needs today, plus a reserve. A wrong import from the rest of the
 * app adds half as much again.
 */
const MAX_SCRIPT_SIZE = 2_900_000

test('shows the sign-in before the rest of the app has loaded, and continues as a guest once it has', async () => {
  const guest = await newUser()
  const device = guest.page.context()
  // A server that is being updated may respond like this. A later request gets the right file.
  await device.route(/signedInApp/, (route) => route.fulfill({ body: '' }))
  await guest.open()
  await guest.sees("Let's sign you in")
  const scriptSize = await guest.page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  )
  expect(scriptSize).toBeGreaterThan(0)
  expect(scriptSize).toBeLessThan(MAX_SCRIPT_SIZE)

  await guest.presses('Continue without account')
  await guest.page.getByRole('progressbar', { name: 'Loading' }).waitFor()
  // The keyboard cannot start a second sign-in in the meantime either.
  expect(await guest.page.getByRole('button').count()).toBe(0)
  await device.unrouteAll()
  await guest.sees('Tiếng Việt')
})

test('answers messages that were sent before the model had loaded', async () => {
  const guest = await newUser()
  const device = guest.page.context()
  await device.route(/modelWeights/, (route) => route.abort())
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('coffee 30k')
  await guest.sees('coffee 30k')

  // The user closes the app in the meantime and opens it again.
  await guest.open()
  await guest.presses(/^Chat with Tavi Ro/)
  await guest.sends('tea 20k')
  await guest.sees('Not sent')
  await device.unrouteAll()
  await guest.page.getByRole('heading', { name: 'tea 20k' }).waitFor()
  await guest.sees('Congratulation! Expense added')
})

test('reloads an open tab until it runs the release that has replaced its files', async () => {
  const guest = await newUser()
  const device = guest.page.context()
  await guest.page.clock.install()
  await guest.sees("Let's sign you in")
  let reloads = 0
  // The first reload returns the old page once more, because a cache still has it.
  const isNewPage = () => reloads > 1
  await device.route(/modelWeights/, (route) =>
    isNewPage() ? route.continue() : route.fulfill({ status: 404 }),
  )
  // The page of the new release loads another main script.
  await device.route(/\/$/, async (route) => {
    if (route.request().isNavigationRequest()) {
      reloads++
      return route.continue()
    }
    const page = await (await route.fetch()).text()
    return route.fulfill({ contentType: 'text/html', body: page.replace('/index-', '/newer-') })
  })

  const firstReload = guest.page.waitForEvent('load')
  await guest.startsAsGuest()
  await firstReload
  const secondReload = guest.page.waitForEvent('load')
  await guest.page.clock.fastForward('01:01')
  await secondReload
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('coffee 30k')
  await guest.sees('Congratulation! Expense added')
})

test('reports an error that occurs before the library for error reports has loaded', async () => {
  const guest = await newUser()
  await guest.sees("Let's sign you in")
  const report = guest.page.waitForRequest(/envelope/)
  await guest.page.evaluate(() =>
    dispatchEvent(new ErrorEvent('error', { error: new Error('Something broke') })),
  )
  expect((await report).postData()).toContain('Something broke')
})
