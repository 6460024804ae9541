import { prepareJourney } from './journey'

const { newPerson } = prepareJourney()

test('what a hint pushes aside glides to its new place', async () => {
  const person = await newPerson({ reducedMotion: 'no-preference' })
  const { page } = person
  await person.presses(/Sign Up/)
  await person.sees('Getting started')
  const button = page.getByRole('button', { name: 'Sign Up', exact: true })
  const place = async () => (await button.boundingBox())?.y ?? 0
  const before = await place()

  const devTools = await page.context().newCDPSession(page)
  const play = (playbackRate: number) =>
    devTools.send('Animation.setPlaybackRate', { playbackRate })
  await devTools.send('Animation.enable')
  await play(0.001)
  await person.writes('Enter Password', 'S')
  await person.sees('1 Number')
  expect(Math.abs((await place()) - before)).toBeLessThan(5)

  await play(1)
  await button.evaluate((box) => Promise.all(box.getAnimations().map(({ finished }) => finished)))
  expect((await place()) - before).toBeGreaterThan(40)
})
