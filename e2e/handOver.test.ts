/*
 * Checks who owns the records of a guest when several people use one device. A guest's payment
 * moves to Anna's new account, then another guest and Ben use the same browser. Each part needs
 * the sign-out before it, because the stored data of the device carries over from one person to
 * the next.
 */
import { prepareJourney } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney()

async function signOut(user: User, button: string) {
  await user.presses('Menu')
  await user.presses('Sign Out')
  await user.presses(button)
}

/** Signs in for the first time, which includes choosing a language. */
async function signInFirstTime(user: User, email: string) {
  await user.signsIn(email)
  await user.presses('English')
  await user.presses('Continue')
}

test("moves a guest's records to a new account, and keeps them while others use the device", async () => {
  const user = await newUser()
  await user.startsAsGuest()
  await user.presses('Chat with Tavi Ro')
  await user.sends('coffee 30k')
  // The answer shows that the payment has been recorded, so there is something to move before the
  // guest leaves the chat.
  await user.sees('Change category')
  await user.presses('Back')
  await user.presses('Close')
  await signOut(user, 'Yes, sign up now')
  await user.signsUp('Anna', 'anna@example.vn')
  await signInFirstTime(user, 'anna@example.vn')
  await user.sees('Hi, Anna!')
  await user.sees('30,000')
  await signOut(user, 'Yes, sign out')

  await user.startsAsGuest()
  await signOut(user, 'No, just sign out')
  await user.presses(/Sign Up/)
  await user.signsUp('Ben', 'ben@example.vn')
  // Anna chose her language before, so the plain sign-in is enough here.
  await user.signsIn('anna@example.vn')
  await user.sees('30,000')
  await signOut(user, 'Yes, sign out')
  await signInFirstTime(user, 'ben@example.vn')
  // Ben still has to choose a profile, whereas Anna came straight to her home screen with the
  // records she brought along.
  await user.sees("Choose the profile that's right for your management")
})
