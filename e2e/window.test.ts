/*
 * Checks layouts that depend on the window size by measuring boxes in the page, and the order in
 * which Escape closes the thread and the chat. Sizes are set both at the start and in the middle
 * of a test, so the app also has to adapt while it is open.
 */
import { prepareJourney, TABLET } from './journey'

const { newUser } = prepareJourney()

test('fits the chat into a small window, scrolls suggestions with the mouse, and closes the chat with Escape', async () => {
  const guest = await newUser({ size: TABLET, hasTouch: false })
  const { page } = guest
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')

  const size = { width: 512, height: 384 }
  await page.setViewportSize(size)
  await page.getByRole('button', { name: 'Close' }).waitFor()
  for (const name of ['Close', 'Send']) {
    const bounds = await page.getByRole('button', { name }).last().boundingBox()
    // Without a box the value is undefined and this check fails, so the zeros used as defaults
    // below cannot hide a missing button.
    expect(bounds?.x).toBeGreaterThanOrEqual(0)
    expect(bounds?.y).toBeGreaterThanOrEqual(0)
    expect((bounds?.x ?? 0) + (bounds?.width ?? 0)).toBeLessThanOrEqual(size.width)
    expect((bounds?.y ?? 0) + (bounds?.height ?? 0)).toBeLessThanOrEqual(size.height)
  }

  // The buttons at the edges are only for a mouse.
  await page.getByRole('button', { name: 'Next', includeHidden: true }).click()
  await page.getByRole('button', { name: 'Previous', includeHidden: true }).waitFor()

  await guest.sends('tea 20k')
  await guest.sees('Congratulation! Expense added')
  // The first press closes the thread, the second one the chat.
  await page.keyboard.press('Escape')
  // Waiting for this tab makes sure that the thread has closed before the next Escape is sent to
  // the chat.
  await page.getByRole('tab', { name: 'Notifications' }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Home' }).waitFor()
})

test('keeps a question in sight above its answers, and a form narrow after the window is widened', async () => {
  const guest = await newUser({ size: { width: 320, height: 568 } })
  const { page } = guest
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('I want to edit a transaction')
  await guest.sees('All the time')
  // The point 5 pixels inside the corner of the question must belong to the question. If it is
  // scrolled out of sight or covered, another element or none is found there, and the wait goes
  // on.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[dir=auto]')].some((text) => {
      if (!text.textContent?.startsWith('When was')) return false
      const { x, y } = text.getBoundingClientRect()
      return text.contains(document.elementFromPoint(x + 5, y + 5))
    }),
  )
  for (const _ of ['thread', 'chat']) await page.keyboard.press('Escape')

  await page.setViewportSize({ width: 1440, height: 900 })
  await guest.presses('Add Expense')
  await guest.presses(/^Amount/)
  // In a window 1440 pixels wide, a calculator key must stay below 200 pixels and the amount field
  // below 550.
  for (const [name, maxWidth] of [
    ['7', 200],
    [/^Amount/, 550],
  ] as const) {
    const bounds = await page.getByRole('button', { name }).last().boundingBox()
    expect(bounds?.width).toBeLessThan(maxWidth)
  }
})
