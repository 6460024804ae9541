/*
 * Opens the app on a new device and waits for visible text, so a blank page fails.
 */
import { prepareBrowser } from './journey'

const { newDevice, openApp } = prepareBrowser()

test('the app opens on a device that has never seen it', async () => {
  const page = await openApp(await newDevice())

  await page.getByText('Tavi Ro').first().waitFor()
})
