/*
 * Drives the screens with key presses and checks where the focus lands. `pressWithKeyboard` tabs
 * on from wherever the focus is until the wanted name comes up, while `waitForFocus` polls for
 * focus that the app moves by itself. Both read the name with `getFocusedName`, inside the page.
 * The steps of a test build on each other, since each one starts from the focus that the step
 * before has left.
 */
import { prepareJourney, TABLET } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney()

/** More presses than it takes to get from one control to the next on these screens. */
const MAX_TAB_PRESSES = 10

/**
 * This function is sent to the page as source text, so it can use nothing from this module. A
 * label wins over the text content, even if the label is empty.
 */
const getFocusedName = () => {
  const { activeElement } = document
  return (activeElement?.ariaLabel ?? activeElement?.textContent ?? '').trim()
}

/** Waits until the control or heading with this name has the focus. */
const waitForFocus = ({ page }: User, name: string) =>
  page.waitForFunction(`(${getFocusedName})() === ${JSON.stringify(name)}`)

/** Moves the focus to a control and presses Enter, or the space bar to select an option. */
async function pressWithKeyboard({ page }: User, name: string, key = 'Enter') {
  // Tab comes before the comparison, so a control that already has the focus is only found once
  // the focus comes round to it again.
  for (let presses = 0; presses < MAX_TAB_PRESSES; presses++) {
    await page.keyboard.press('Tab')
    if ((await page.evaluate(getFocusedName)) === name) return page.keyboard.press(key)
  }
  throw new Error(`"${name}" was not reached by the Tab key`)
}

test('opens the legal texts, the password recovery and the home screen with the keyboard only', async () => {
  const guest = await newUser()
  const { keyboard } = guest.page
  await guest.sees('Continue without account')

  // Names are compared with `===`, so the non-breaking spaces must be written out. With ordinary
  // spaces the loop would run through its ten presses and throw.
  await pressWithKeyboard(guest, 'Terms\u00a0of\u00a0Service')
  await guest.page.getByRole('dialog', { name: 'Terms of Service' }).waitFor()
  await keyboard.press('Escape')
  await waitForFocus(guest, 'Terms\u00a0of\u00a0Service')

  await pressWithKeyboard(guest, 'Forgot password?')
  await waitForFocus(guest, 'Password Recovery')
  expect(await guest.page.title()).toContain('Password Recovery')
  // The focus is on the heading, so one step back reaches the control before it, and Enter must
  // lead back to the link that opened this screen.
  await keyboard.press('Shift+Tab')
  await keyboard.press('Enter')
  await waitForFocus(guest, 'Forgot password?')

  await pressWithKeyboard(guest, 'Continue without account')
  await waitForFocus(guest, 'Language')
  await pressWithKeyboard(guest, 'Continue')
  await waitForFocus(guest, 'Choose Currency')
  await keyboard.press('Tab')
  await keyboard.press('Tab')
  await waitForFocus(guest, 'USD United States Dollar')
  // In a radio group an arrow key moves the focus and selects in one go, so AUD gets checked
  // without Enter or the space bar.
  await keyboard.press('ArrowDown')
  await guest.page.getByRole('radio', { name: /AUD/, checked: true }).waitFor()
  await pressWithKeyboard(guest, 'Continue')
  await waitForFocus(guest, 'Hi, Trial User!')
})

test('sets and removes filters with the keyboard only, and keeps the focus when the search is closed', async () => {
  // With animations, removed elements stay in the page until they have faded out.
  const guest = await newUser({ reducedMotion: 'no-preference' })
  await guest.startsAsGuest()
  await guest.presses('History')

  await pressWithKeyboard(guest, 'Filter')
  await pressWithKeyboard(guest, 'Select All: Expense types')
  await pressWithKeyboard(guest, 'Play', 'Space')
  await pressWithKeyboard(guest, 'Apply')
  await waitForFocus(guest, 'Filter: 5')
  // This removes the very button that has the focus. The focus must move on to the remove button
  // of another filter instead of getting lost.
  await pressWithKeyboard(guest, 'Remove Give')
  await guest.page.getByRole('button', { name: 'Filter: 4' }).waitFor()
  await waitForFocus(guest, 'Remove Long-term saving')

  await guest.presses('Search')
  await guest.page.keyboard.type('coffee')
  await guest.sees('Your search did not match any transactions')
  await guest.presses('Close')
  await waitForFocus(guest, 'Search')

  await guest.presses('Pins')
  await guest.presses('Home')
  await guest.page.waitForFunction("document.title.startsWith('Hi, Trial User!')")
})

test('opens the menu beside the home screen of a tablet with the keyboard only, and returns the focus', async () => {
  const guest = await newUser({ size: TABLET })
  const { keyboard } = guest.page
  await guest.startsAsGuest()
  await guest.page.getByRole('button', { name: 'Menu' }).press('Enter')
  await waitForFocus(guest, 'Trial User')
  await pressWithKeyboard(guest, 'Language, English')
  await waitForFocus(guest, 'Language')
  // Each Escape closes one layer and returns the focus to what opened it: first to the language
  // entry of the menu, then to the menu button.
  await keyboard.press('Escape')
  await waitForFocus(guest, 'Language, English')
  await keyboard.press('Escape')
  await waitForFocus(guest, 'Menu')
})

test('keeps the focus in the message field when a thread opens or closes, and after a suggestion or a correction', async () => {
  const guest = await newUser({ hasTouch: false, reducedMotion: 'no-preference' })
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('Help')
  // The thread opens while the user is typing this word.
  await guest.page.keyboard.type('tea', { delay: 500 })
  await guest.page.getByRole('heading', { name: 'Help' }).waitFor()
  await guest.presses('Transaction History')
  // If a button still had the focus, the space would press it.
  await guest.page.keyboard.type(' 20k')
  // The full text shows that the letters typed before, during and after the opening of the thread
  // ended up in one field, in order.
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
