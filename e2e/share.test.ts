/*
 * Plays two users in separate browsers who share a profile, and checks that what one does reaches
 * the screen of the other. Neither page is reloaded for this: `dung` opens a link only once, to
 * accept the invitation.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { prepareJourney, TABLET } from './journey'
import { waitForMailedLink } from './waitForMailedLink'

const { newUser } = prepareJourney({ withSampleData: true })

test('adds a member through a mailed link, shows a new profile name to both, and removes the member', async () => {
  const an = await newUser({ size: TABLET })
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.switchesTo('Home')
  await an.presses(/^Switch profile/)
  await an.presses('Profile settings')
  await an.presses('Profile Sharing')
  await an.presses('Add partner')
  await an.writes('Email address', 'dung@example.com')
  await an.presses('Share')
  await an.sees(/Pending/)

  const dung = await newUser()
  await dung.signsIn('dung@example.com', SAMPLE_PASSWORD)
  await dung.sees('Hi, Dung Pham!')
  // The mail may take a moment after "Share", so this polls every 100 ms, up to 600 times, which
  // is about a minute.
  await dung.open(await waitForMailedLink('dung@example.com', 'invitation'))
  await dung.sees('Do you want to join Home?')
  await dung.presses('Join')
  await dung.presses('Profile settings')
  // Joining in the other browser must make the pending entry disappear here. Waiting for
  // "detached" passes only once no such text is left in the page.
  await an.page.getByText(/Pending/).waitFor({ state: 'detached' })

  await an.presses('Back')
  await an.presses('Edit')
  await an.writes('Profile name', 'Our house')
  await an.presses('Save')
  await dung.sees('Our house')

  await an.presses('Profile Sharing')
  await an.presses('More: Dung Pham')
  await an.presses('Remove')
  await an.presses('Yes, do it')
  await dung.sees('You are no longer in Our house')
  await dung.presses('Got it')
  await dung.presses('Edit')
  await dung.sees('This feature is not available')
})
