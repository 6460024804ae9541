import { prepareJourney } from './journey'

const { newPerson } = prepareJourney()

/** What the sign-in needs today, and some room. An import across the seam brings half as much again. */
const LARGEST_SCRIPT = 2_900_000

test('the sign-in does not wait for the rest, and who is quicker than the connection gets in with it', async () => {
  const guest = await newPerson()
  const device = guest.page.context()
  // As from a server that is just being updated. Asked again, it has the right answer.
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
  expect(scriptSize).toBeLessThan(LARGEST_SCRIPT)

  await guest.presses('Continue without account')
  await guest.page.getByRole('progressbar', { name: 'Loading' }).waitFor()
  // Nor do the keys lead to a second sign-in meanwhile.
  expect(await guest.page.getByRole('button').count()).toBe(0)
  await device.unrouteAll()
  await guest.sees('Tiếng Việt')
})

test('who writes before the app has learned to read is answered as soon as it has', async () => {
  const guest = await newPerson()
  const device = guest.page.context()
  await device.route(/netWeights/, (route) => route.abort())
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.tells('coffee 30k')
  await guest.sees('coffee 30k')

  // The app is closed meanwhile, and opened again.
  await guest.open()
  await guest.presses(/^Chat with Tavi Ro/)
  await guest.tells('tea 20k')
  await guest.sees('Not sent')
  await device.unrouteAll()
  await guest.page.getByRole('heading', { name: 'tea 20k' }).waitFor()
  await guest.sees('Congratulation! Expense added')
})

test('a tab that stays open while a new release replaces its files reloads itself, and the chat answers', async () => {
  const guest = await newPerson()
  const device = guest.page.context()
  await guest.sees("Let's sign you in")
  let isReloaded = false
  await device.route(/netWeights/, (route) =>
    isReloaded ? route.continue() : route.fulfill({ status: 404 }),
  )
  // The new release names another main script.
  await device.route(/\/$/, async (route) => {
    isReloaded ||= route.request().isNavigationRequest()
    if (isReloaded) return route.continue()
    const page = await (await route.fetch()).text()
    return route.fulfill({ contentType: 'text/html', body: page.replace('/index-', '/newer-') })
  })

  const reload = guest.page.waitForEvent('load')
  await guest.startsAsGuest()
  await reload
  await guest.presses('Chat with Tavi Ro')
  await guest.tells('coffee 30k')
  await guest.sees('Congratulation! Expense added')
})

test('a fault is reported, also before the library for it has come', async () => {
  const guest = await newPerson()
  await guest.sees("Let's sign you in")
  const report = guest.page.waitForRequest(/envelope/)
  await guest.page.evaluate(() =>
    dispatchEvent(new ErrorEvent('error', { error: new Error('Something broke') })),
  )
  expect((await report).postData()).toContain('Something broke')
})
