import { prepareJourney } from './journey'
import { mailedLink } from './mailedLink'
import { PASSWORD } from './Person'

const { newPerson } = prepareJourney()

/** Somebody whose account is verified, back on the sign-in screen. */
async function newAccount(name: string, email: string) {
  const person = await newPerson()
  await person.presses(/Sign Up/)
  await person.signsUp(name, email)
  return person
}

test('from signing up to home, and at work again after a restart', async () => {
  const anna = await newAccount('Anna', 'anna@example.vn')
  await anna.signsIn('anna@example.vn')
  await anna.presses('English')
  await anna.presses('Continue')
  await anna.presses('Family')
  await anna.presses('Add Profile')
  await anna.presses('Set Currency')
  await anna.presses(/Euro/)
  await anna.presses('Done')
  await anna.sees('Hi, Anna!')

  await anna.open()
  await anna.sees('Hi, Anna!')
  await anna.sees('€')
  // Only the server can take this, and only from somebody it knows.
  await anna.presses('Menu')
  await anna.presses('Account Settings')
  await anna.presses('Edit')
  await anna.writes('User name', 'Hannah')
  await anna.presses('Save Change')
  await anna.sees('Name updated successfully')
})

test('a wrong password is refused, and the mailed link sets a new one', async () => {
  const ben = await newAccount('Ben', 'ben@example.vn')
  await ben.signsIn('ben@example.vn', 'Wrong-123')
  await ben.sees('Wrong email or password')

  await ben.presses('Forgot password?')
  await ben.writes('Enter Email', 'ben@example.vn')
  await ben.presses('Send Reset Link')
  await ben.sees(/sent/)
  await ben.open(await mailedLink('ben@example.vn', 'new password'))
  await ben.writes('Enter New Password', 'Better-1')
  await ben.writes('Re-Enter New Password', 'Better-1')
  await ben.presses('Update Password')
  await ben.signsIn('ben@example.vn', PASSWORD)
  await ben.sees('Wrong email or password')
  await ben.signsIn('ben@example.vn', 'Better-1')
  await ben.sees('Tiếng Việt')
})

test('the window of a provider hands its answer back', async () => {
  const chi = await newPerson()
  // Stands in for the provider's page, where somebody presses "Allow".
  await chi.page.context().route('https://accounts.google.com/**', (route) => {
    const question = new URL(route.request().url()).searchParams
    const answer = new URLSearchParams({
      access_token: 'dev:chi@example.vn',
      state: question.get('state') ?? '',
    })
    const location = `${question.get('redirect_uri')}#${answer}`
    return route.fulfill({ status: 302, headers: { location } })
  })
  await chi.presses(/Google/)
  await chi.sees('Tiếng Việt')
})
