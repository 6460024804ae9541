/*
 * Slows the page's animations down almost to a halt to catch a button at the start of its move,
 * then lets them finish and measures the whole distance.
 */
import { prepareJourney } from './journey'

const { newUser } = prepareJourney()

test('moves elements smoothly to their new place when a hint appears above them', async () => {
  const user = await newUser({ reducedMotion: 'no-preference' })
  const { page } = user
  await user.presses(/Sign Up/)
  await user.sees('Getting started')
  const button = page.getByRole('button', { name: 'Sign Up', exact: true })
  const getTop = async () => (await button.boundingBox())?.y ?? 0
  const topBefore = await getTop()

  const devTools = await page.context().newCDPSession(page)
  const setPlaybackRate = (playbackRate: number) =>
    devTools.send('Animation.setPlaybackRate', { playbackRate })
  await devTools.send('Animation.enable')
  // At a thousandth of the speed, a gliding button is still within 5 pixels of its old place,
  // while a jumping one would be over 40 away.
  await setPlaybackRate(0.001)
  await user.writes('Enter Password', 'S')
  await user.sees('1 Number')
  expect(Math.abs((await getTop()) - topBefore)).toBeLessThan(5)

  await setPlaybackRate(1)
  await button.evaluate((box) => Promise.all(box.getAnimations().map(({ finished }) => finished)))
  expect((await getTop()) - topBefore).toBeGreaterThan(40)
})
