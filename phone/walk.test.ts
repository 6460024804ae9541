/*
 * Walks through two everyday uses of the app, from the first screen to a restart, with a server
 * started once for both. newPhone registers each phone, and the hook after each test throws it
 * away and fails the test if it noted a fault. Texts on the screen serve as checkpoints: the walk
 * goes on only after the expected one is found.
 */
import { type RunningServer, startServer } from '../server/start'
import { WORLD_PASSWORD } from '../server/world/people'
import { Phone } from './Phone'

let server: RunningServer
const phones: Phone[] = []

function newPhone() {
  const phone = new Phone()
  phones.push(phone)
  return phone
}

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  server = await startServer({
    port: Number(process.env.SERVER_PORT),
    data: ':memory:',
    withWorld: true,
  })
})

afterEach(() => {
  // Phones are collected here rather than in the tests, so they are also thrown away when a test
  // fails halfway.
  const faults = phones.splice(0).flatMap((phone) => {
    phone.throwAway()
    return phone.faults
  })
  expect(faults).toEqual([])
})

// The server is undefined if its start failed, and ?. keeps that first error from being joined by
// a second one.
afterAll(() => server?.stop())

test('a guest records one expense by form and one by chat, and finds both after a restart', async () => {
  const guest = newPhone()
  await guest.presses('Continue without account')
  await guest.presses('English')
  await guest.presses('Continue')
  await guest.presses(/Vietnamese Dong/)
  await guest.presses('Continue')
  await guest.sees('Hi, Trial User!')

  await guest.presses('Add Expense')
  await guest.presses(/^Amount/)
  // The keys are pressed in turn, as the calculator needs their order: 45,000 × 2 = 90,000.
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
  await guest.hasKeyboardMode('resize')
  guest.goesBack()
  await guest.sees('2 messages')
  guest.goesBack()
  await guest.sees('Total Budget')
  await guest.hasKeyboardMode('pan')
  expect(guest.hasLeftApp).toBe(false)
  guest.goesBack()
  // The third step back leaves the app, after one to the message count and one to the budget.
  expect(guest.hasLeftApp).toBe(true)

  guest.restart()
  // 90,000 by form plus 30,000 by chat, shown as spending.
  await guest.sees('-120,000 ₫')
  await guest.presses(/^Chat with Tavi Ro/)
  await guest.sees('tea 30k')
})

test('who signs in is home again after a restart', async () => {
  const an = newPhone()
  await an.writes('Enter Email', 'an@example.com')
  await an.writes('Enter Password', WORLD_PASSWORD)
  await an.presses('Sign In')
  await an.sees(/^Hi, An/)
  an.restart()
  await an.sees(/^Hi, An/)
})
