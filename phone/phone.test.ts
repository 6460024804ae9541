/*
 * Plays through the app on a simulated phone against a real server that runs in the same process.
 * All tests share this server and its in-memory database, but each creates its own phone. The
 * steps of a test build on each other, since a press needs the screen that the step before has
 * opened.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { type RunningServer, startServer } from '../server/startServer'
import { Phone } from './Phone'

let server: RunningServer
const phones: Phone[] = []

function createPhone() {
  const phone = new Phone()
  phones.push(phone)
  return phone
}

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  server = await startServer({
    port: Number(process.env.SERVER_PORT),
    databasePath: ':memory:',
    withSampleData: true,
  })
})

afterEach(() => {
  // splice empties the list, so the next test does not check these phones again. Errors are read
  // after dispose, which includes any that are recorded during it.
  const errors = phones.splice(0).flatMap((phone) => {
    phone.dispose()
    return phone.errors
  })
  expect(errors).toEqual([])
})

afterAll(() => server?.stop())

test('records an expense in the form and one in the chat, and shows both after a restart', async () => {
  const guest = createPhone()
  await guest.presses('Continue without account')
  await guest.presses('English')
  await guest.presses('Continue')
  await guest.presses(/Vietnamese Dong/)
  await guest.presses('Continue')
  await guest.sees('Hi, Trial User!')

  await guest.presses('Add Expense')
  await guest.presses(/^Amount/)
  // Enters 45,000 × 2, so the form records 90,000.
  for (const key of ['4', '5', '0', '0', '0', '×', '2', '=', 'Done']) await guest.presses(key)
  await guest.writes('Enter Note', 'Coffee with Chi')
  await guest.presses('Next: Select Category')
  await guest.presses('Play')
  await guest.presses('Next: Add Tag')
  await guest.presses('food & beverage')
  await guest.presses('Done')
  await guest.sees('Total Budget')

  await guest.presses('Chat with Tavi Ro')
  await guest.presses('Skip')
  await guest.writes('Type or say something...', 'tea 30k')
  await guest.presses('Send')
  await guest.sees('tea')
  await guest.waitForKeyboardMode('resize')
  guest.pressesBack()
  await guest.sees('2 messages')
  guest.pressesBack()
  await guest.sees('Total Budget')
  await guest.waitForKeyboardMode('pan')
  // Checked before the last press, to show that the first two only went back through screens.
  expect(guest.hasExitedApp).toBe(false)
  guest.pressesBack()
  expect(guest.hasExitedApp).toBe(true)

  guest.restart()
  // The sum proves that both records survived: 90,000 from the form and 30,000 from the chat.
  await guest.sees('-120,000 ₫')
  await guest.presses(/^Chat with Tavi Ro/)
  await guest.sees('tea 30k')
})

test('keeps a user signed in after a restart', async () => {
  const an = createPhone()
  await an.writes('Enter Email', 'an@example.com')
  await an.writes('Enter Password', SAMPLE_PASSWORD)
  await an.presses('Sign In')
  await an.sees(/^Hi, An/)
  an.restart()
  // No credentials are entered again, so the greeting can only come from a session that the phone
  // kept.
  await an.sees(/^Hi, An/)
})
