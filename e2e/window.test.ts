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
  await page.getByRole('tab', { name: 'Notifications' }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Home' }).waitFor()
})
