import { prepareJourney, TABLET } from './journey'
import type { Person } from './Person'

const { newPerson } = prepareJourney()

/** Nobody goes further from stop to stop. */
const LONGEST_WAY = 10

const focusedName = () => {
  const { activeElement } = document
  return (activeElement?.ariaLabel ?? activeElement?.textContent ?? '').trim()
}

/** Waits until the focus has come to what is named so. */
const standsAt = ({ page }: Person, name: string) =>
  page.waitForFunction(`(${focusedName})() === ${JSON.stringify(name)}`)

/** Leads the focus there and presses Enter or, on a choice, the space bar. */
async function enters({ page }: Person, name: string, key = 'Enter') {
  for (let stop = 0; stop < LONGEST_WAY; stop++) {
    await page.keyboard.press('Tab')
    if ((await page.evaluate(focusedName)) === name) return page.keyboard.press(key)
  }
  throw new Error(`"${name}" was not reached by the Tab key`)
}

test('the keys alone lead to the legal texts, to recovery and home', async () => {
  const guest = await newPerson()
  const { keyboard } = guest.page
  await guest.sees('Continue without account')

  await enters(guest, 'Terms\u00a0of\u00a0Service')
  await guest.page.getByRole('dialog', { name: 'Terms of Service' }).waitFor()
  await keyboard.press('Escape')
  await standsAt(guest, 'Terms\u00a0of\u00a0Service')

  await enters(guest, 'Forgot password?')
  await standsAt(guest, 'Password Recovery')
  expect(await guest.page.title()).toContain('Password Recovery')
  await keyboard.press('Shift+Tab')
  await keyboard.press('Enter')
  await standsAt(guest, 'Forgot password?')

  await enters(guest, 'Continue without account')
  await standsAt(guest, 'Language')
  await enters(guest, 'Continue')
  await standsAt(guest, 'Choose Currency')
  await keyboard.press('Tab')
  await keyboard.press('Tab')
  await standsAt(guest, 'USD United States Dollar')
  await keyboard.press('ArrowDown')
  await guest.page.getByRole('radio', { name: /AUD/, checked: true }).waitFor()
  await enters(guest, 'Continue')
  await standsAt(guest, 'Hi, Trial User!')
})

test('the keys alone narrow a list down and widen it, and the focus stays where a search was closed', async () => {
  // What is taken away stays in the page while it fades out.
  const guest = await newPerson({ reducedMotion: 'no-preference' })
  await guest.startsAsGuest()
  await guest.presses('History')

  await enters(guest, 'Filter')
  await enters(guest, 'Select All: Expense types')
  await enters(guest, 'Play', 'Space')
  await enters(guest, 'Apply')
  await standsAt(guest, 'Filter: 5')
  await enters(guest, 'Remove Give')
  await guest.page.getByRole('button', { name: 'Filter: 4' }).waitFor()
  await standsAt(guest, 'Remove Long-term saving')

  await guest.presses('Search')
  await guest.page.keyboard.type('coffee')
  await guest.sees('Your search did not match any transactions')
  await guest.presses('Close')
  await standsAt(guest, 'Search')

  await guest.presses('Pins')
  await guest.presses('Home')
  await guest.page.waitForFunction("document.title.startsWith('Hi, Trial User!')")
})

test("the keys alone lead through the menu beside a tablet's home, and back to where it was opened", async () => {
  const guest = await newPerson({ size: TABLET })
  const { keyboard } = guest.page
  await guest.startsAsGuest()
  await guest.page.getByRole('button', { name: 'Menu' }).press('Enter')
  await standsAt(guest, 'Trial User')
  await enters(guest, 'Language, English')
  await standsAt(guest, 'Language')
  await keyboard.press('Escape')
  await standsAt(guest, 'Language, English')
  await keyboard.press('Escape')
  await standsAt(guest, 'Menu')
})

test('whoever sees a thread open, has pressed a suggestion, changed a payment or left a thread goes on typing', async () => {
  const guest = await newPerson({ hasTouch: false, reducedMotion: 'no-preference' })
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.tells('Help')
  // The thread opens in the middle of the word.
  await guest.page.keyboard.type('tea', { delay: 500 })
  await guest.page.getByRole('heading', { name: 'Help' }).waitFor()
  await guest.presses('Transaction History')
  // On a button that still had the focus, the blank would be another press.
  await guest.page.keyboard.type(' 20k')
  expect(await guest.page.locator('textarea').last().inputValue()).toBe('tea 20k')
  await guest.page.keyboard.press('Enter')
  await guest.presses('Change category')
  await guest.presses('Play')
  await guest.presses('Done')
  await guest.sees('Perfect! Transaction category changed')
  await guest.page.keyboard.type('milk')
  expect(await guest.page.locator('textarea').last().inputValue()).toBe('milk')
  await guest.presses('Back')
  await guest.page.locator('textarea:focus').waitFor()
})
