import { prepareJourney, TABLET } from './journey'

const { newPerson } = prepareJourney()

test('the chat stays in a window that is zoomed or made smaller, a mouse moves its suggestions, and Escape closes it', async () => {
  const guest = await newPerson({ size: TABLET, hasTouch: false })
  const { page } = guest
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')

  const size = { width: 512, height: 384 }
  await page.setViewportSize(size)
  await page.getByRole('button', { name: 'Close' }).waitFor()
  for (const name of ['Close', 'Send']) {
    const place = await page.getByRole('button', { name }).last().boundingBox()
    expect(place?.x).toBeGreaterThanOrEqual(0)
    expect(place?.y).toBeGreaterThanOrEqual(0)
    expect((place?.x ?? 0) + (place?.width ?? 0)).toBeLessThanOrEqual(size.width)
    expect((place?.y ?? 0) + (place?.height ?? 0)).toBeLessThanOrEqual(size.height)
  }

  // The buttons at the edges are for a mouse only.
  await page.getByRole('button', { name: 'Next', includeHidden: true }).click()
  await page.getByRole('button', { name: 'Previous', includeHidden: true }).waitFor()

  await guest.tells('tea 20k')
  await guest.sees('Congratulation! Expense added')
  // From the thread to the chat, and out of it.
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Notifications' }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Home' }).waitFor()
})
