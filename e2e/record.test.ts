/*
 * Records an expense offline through the calculator keys, then reloads the app to prove that the
 * record was kept.
 */
import { prepareJourney } from './journey'

const { newPerson } = prepareJourney()

test('a guest works out what the coffee was, records it without a connection, and finds it again', async () => {
  const guest = await newPerson()
  await guest.startsAsGuest()
  await guest.page.context().setOffline(true)
  await guest.presses('Add Expense')
  await guest.presses(/^Amount/)
  // The keys work out 45,000 × 2 = 90,000, which the last line expects as an expense of -90,000 ₫.
  for (const key of ['4', '5', '0', '0', '0', '×', '2', '=', 'Done']) await guest.presses(key)
  await guest.writes('Enter Note', 'Coffee with Chi')
  await guest.presses('Next: Select Category')
  await guest.presses('Play')
  await guest.presses('Next: Add Tag')
  await guest.presses('food & beverage')
  await guest.presses('Done')
  await guest.sees('Recent Transactions')

  // Opening the app again loads its page, so the connection has to be back first.
  await guest.page.context().setOffline(false)
  await guest.open()
  await guest.sees('Coffee with Chi')
  await guest.sees('-90,000 ₫')
})
