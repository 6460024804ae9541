/*
 * Drives users through sign-up, password reset and sign-in with a provider, in a real browser
 * against a running server. The journeys share the server that prepareJourney starts, and its
 * database lives in memory, so an account made by one journey still exists in the next. That is
 * why each journey uses its own email address. Steps run strictly in order, because each awaits
 * the screen that the one before it leads to.
 */
import { prepareJourney } from './journey'
import { PASSWORD } from './User'
import { waitForMailedLink } from './waitForMailedLink'

const { newUser } = prepareJourney()

/** Creates a verified account and returns a user on the sign-in screen. */
async function createAccount(name: string, email: string) {
  const user = await newUser()
  await user.presses(/Sign Up/)
  await user.signsUp(name, email)
  return user
}

test('signs a new user up, creates a profile and stays signed in after a restart', async () => {
  const anna = await createAccount('Anna', 'anna@example.vn')
  await anna.signsIn('anna@example.vn')
  await anna.presses('English')
  await anna.presses('Continue')
  await anna.presses('Family')
  await anna.presses('Add Profile')
  await anna.presses('Set Currency')
  await anna.presses(/Euro/)
  await anna.presses('Done')
  await anna.sees('Hi, Anna!')

  // The browser context stays the same, so whatever the app stored on the device is still there.
  // No sign-in step follows, so the greeting can only appear if the session was restored.
  await anna.open()
  await anna.sees('Hi, Anna!')
  await anna.sees('€')
  // Only the server can save this, and only for a signed-in user.
  await anna.presses('Menu')
  await anna.presses('Account Settings')
  await anna.presses('Edit')
  await anna.writes('User name', 'Hannah')
  await anna.presses('Save Change')
  await anna.sees('Name updated successfully')
})

test('rejects a wrong password, and sets a new one through the mailed link', async () => {
  const ben = await createAccount('Ben', 'ben@example.vn')
  await ben.signsIn('ben@example.vn', 'Wrong-123')
  await ben.sees('Wrong email or password')

  await ben.presses('Forgot password?')
  await ben.writes('Enter Email', 'ben@example.vn')
  await ben.presses('Send Reset Link')
  await ben.sees(/sent/)
  await ben.open(await waitForMailedLink('ben@example.vn', 'new password'))
  await ben.writes('Enter New Password', 'Better-1')
  await ben.writes('Re-Enter New Password', 'Better-1')
  await ben.presses('Update Password')
  // After the reset, PASSWORD must be refused and only then is the new password tried. Testing
  // just the new one would not show that the old one has stopped working.
  await ben.signsIn('ben@example.vn', PASSWORD)
  await ben.sees('Wrong email or password')
  await ben.signsIn('ben@example.vn', 'Better-1')
  await ben.sees('Tiếng Việt')
})

test('signs a user in through the window of a provider', async () => {
  const chi = await newUser()
  // Replaces the page of the provider on which the user presses "Allow".
  await chi.page.context().route('https://accounts.google.com/**', (route) => {
    // The route belongs to the context, not to one page, so it also applies to a window that the
    // app opens. The answer sends the browser back to the app with the token after the "#". For
    // redirect_uri R and state s1, location becomes R#access_token=…&state=s1. The state has to be
    // the one from the request, so that the app can match the answer to its own request.
    const requestParams = new URL(route.request().url()).searchParams
    const responseParams = new URLSearchParams({
      access_token: 'dev:chi@example.vn',
      state: requestParams.get('state') ?? '',
    })
    const location = `${requestParams.get('redirect_uri')}#${responseParams}`
    return route.fulfill({ status: 302, headers: { location } })
  })
  await chi.presses(/Google/)
  await chi.sees('Tiếng Việt')
})
