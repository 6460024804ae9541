/*
 * Follows pins through their whole life: a signed-in user pins a filtered view and a guest pins a
 * sorted one, and each opens the pin and removes it again. The steps depend on their order,
 * because later ones look for the title that was saved earlier.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { prepareJourney } from './journey'

const { newUser } = prepareJourney({ withSampleData: true })

test('pins a view, opens it from the home screen and unpins it', async () => {
  const an = await newUser()
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses('History')
  await an.presses('Filter')
  await an.page.getByRole('checkbox', { name: 'Play' }).click()
  await an.presses('Apply')
  await an.presses('Pin')
  await an.writes('Please fill in page title', 'Fun')
  await an.presses('Save')
  await an.sees('This page has been pinned successfully')

  await an.presses('Home')
  await an.presses('Edit')
  await an.presses('Add: Fun')
  await an.presses('Back')
  await an.presses('Fun')
  await an.presses('Unpin')
  await an.presses('Yes, unpin')
  await an.sees('Pinned page has been unpinned successfully')

  await an.presses('Pins')
  await an.sees('Food this month')
  // The match is exact, so longer texts that contain the word do not count. The sample pin awaited
  // above proves that the list has been drawn before this count of zero.
  expect(await an.page.getByText('Fun', { exact: true }).count()).toBe(0)
})

test("opens, renames and removes a guest's pin without a connection", async () => {
  const guest = await newUser()
  await guest.startsAsGuest()
  // The connection is cut only after the guest has started, so everything from here on has to work
  // from what the device holds.
  await guest.page.context().setOffline(true)
  await guest.presses('History')
  await guest.presses('Sort')
  await guest.presses('Amount')
  await guest.presses('Apply')
  await guest.presses('Pin')
  // No title is typed, so the pin is saved under the suggested one, which the menu below shows as
  // "Transaction History".
  await guest.presses('Save')

  await guest.presses('Pins')
  await guest.presses(/^More options: Transaction History/)
  await guest.presses('Edit pinned page')
  await guest.writes('Please fill in page title', 'Largest first')
  await guest.presses('Save')
  await guest.presses('Largest first')
  await guest.sees('Sort by Amount - Highest to lowest')

  await guest.presses('Pins')
  await guest.presses('More options: Largest first')
  await guest.presses('Unpin')
  await guest.presses('Yes, unpin')
  await guest.sees('No Pins Added')
})
