/*
 * Tests how the history finds, edits and deletes transactions, and what happens to its filter,
 * search and keyboard focus when the user leaves a list and returns. On a phone the details
 * replace the list, on a tablet they appear beside it, so some journeys set the size. The sample
 * data is shared by the journeys, so a record that one of them deletes is missing for those that
 * follow.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { prepareJourney, TABLET } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney({ withSampleData: true })

/**
 * Waits until no element contains the text, since first() is looked up again after each change.
 * Without first(), several matches would be an error. It also succeeds at once if the text was
 * never there, so a caller should see the text first, as the journey below does with "Bánh mì".
 */
const waitUntilRemoved = (user: User, text: string) =>
  user.page.getByText(text).first().waitFor({ state: 'detached' })

test('finds a transaction by filter and search, and keeps both when returning from it', async () => {
  const an = await newUser()
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses('History')
  await an.sees('Bánh mì')
  await an.presses('Filter')
  await an.page.getByRole('checkbox', { name: 'Play' }).click()
  await an.presses('Apply')
  await waitUntilRemoved(an, 'Bánh mì')
  await an.presses('Search')
  await an.writes('Search', 'cinema')
  await an.sees(/^Transactions found: \d/)
  await waitUntilRemoved(an, 'Concert')

  await an.presses(/^Cinema/)
  await an.sees('Transaction detail')
  await an.presses('Back')
  await an.sees('Cinema')
  // The wait for "Cinema" shows that the list is back. Only then does the absence of "Concert"
  // prove that the search was kept, as count() does not wait.
  expect(await an.page.getByText('Concert').count()).toBe(0)
  await an.presses('Remove Play')
  // The filter and the search each hide "Bánh mì", so both must be removed before it can return.
  await an.writes('Search', '')
  await an.sees('Bánh mì')
})

test('updates the list on a tablet when the transaction beside it is edited or deleted', async () => {
  const an = await newUser({ size: TABLET })
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses('History')
  await an.sees('Not select any transaction yet')
  await an.presses(/^Bánh mì/)
  await an.presses('Edit Information')
  await an.writes('Enter Note', 'Bánh mì with Chi')
  await an.presses('Done')
  // Pressing the entry under its new name proves that the list has taken over the edit, not just
  // the details beside it.
  await an.presses(/^Bánh mì with Chi/)
  await an.presses('Delete')
  // The first "Delete" only asks. Waiting for the question keeps the next press from coming before
  // its button is there.
  await an.sees('This action cannot be undone.')
  await an.presses('Delete')
  await an.page.getByRole('button', { name: /^Bánh mì with Chi/ }).waitFor({ state: 'detached' })
})

test('moves the focus on a tablet from a transaction to its details and back', async () => {
  const an = await newUser({ size: TABLET })
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses('History')
  const record = an.page.getByRole('button', { name: /^Taxi home/ }).first()
  // Opens the entry by keyboard instead of a press, because the journey is about where the focus
  // goes. The selectors with ":focus" below wait until the heading, and later the entry, really
  // has it.
  await record.focus()
  await an.page.keyboard.press('Enter')
  await an.page.locator('h2:focus', { hasText: 'Transaction Details' }).waitFor()
  await an.page.keyboard.press('Escape')
  await an.page.locator('button:focus', { hasText: 'Taxi home' }).waitFor()
})

test('removes the filters of the history when the profile is switched in the chat', async () => {
  const an = await newUser()
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses('History')
  await an.presses('Filter')
  await an.page.getByRole('checkbox', { name: 'Play' }).click()
  await an.presses('Apply')
  await an.presses(/^Chat with Tavi Ro/)
  await an.presses('My money')
  await an.presses(/Weekend friends/)
  await an.presses('Close')
  // With a filter its name is "Filter: 1".
  await an.page.getByRole('button', { name: 'Filter', exact: true }).waitFor()
})
