import { prepareJourney } from './journey'

const { newPerson } = prepareJourney()

test('moves elements smoothly to their new place when a hint appears above them', async () => {
  const person = await newPerson({ reducedMotion: 'no-preference' })
  const { page } = person
  await person.presses(/Sign Up/)
  await person.sees('Getting started')
  const button = page.getByRole('button', { name: 'Sign Up', exact: true })
  const getTop = async () => (await button.boundingBox())?.y ?? 0
  const topBefore = await getTop()

  const devTools = await page.context().newCDPSession(page)
  const setPlaybackRate = (playbackRate: number) =>
    devTools.send('Animation.setPlaybackRate', { playbackRate })
  await devTools.send('Animation.enable')
  await setPlaybackRate(0.001)
  await person.writes('Enter Password', 'S')
  await person.sees('1 Number')
  expect(Math.abs((await getTop()) - topBefore)).toBeLessThan(5)

  await setPlaybackRate(1)
  await button.evaluate((box) => Promise.all(box.getAnimations().map(({ finished }) => finished)))
  expect((await getTop()) - topBefore).toBeGreaterThan(40)
})
