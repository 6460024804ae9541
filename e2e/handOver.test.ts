import { prepareJourney } from './journey'
import type { Person } from './Person'

const { newPerson } = prepareJourney()

async function signOut(person: Person, button: string) {
  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses(button)
}

/** Signs in for the first time, which includes choosing a language. */
async function signInFirstTime(person: Person, email: string) {
  await person.signsIn(email)
  await person.presses('English')
  await person.presses('Continue')
}

test("moves a guest's records to a new account, and keeps them while others use the device", async () => {
  const person = await newPerson()
  await person.startsAsGuest()
  await person.presses('Chat with Tavi Ro')
  await person.sends('coffee 30k')
  await person.sees('Change category')
  await person.presses('Back')
  await person.presses('Close')
  await signOut(person, 'Yes, sign up now')
  await person.signsUp('Anna', 'anna@example.vn')
  await signInFirstTime(person, 'anna@example.vn')
  await person.sees('Hi, Anna!')
  await person.sees('30,000')
  await signOut(person, 'Yes, sign out')

  await person.startsAsGuest()
  await signOut(person, 'No, just sign out')
  await person.presses(/Sign Up/)
  await person.signsUp('Ben', 'ben@example.vn')
  await person.signsIn('anna@example.vn')
  await person.sees('30,000')
  await signOut(person, 'Yes, sign out')
  await signInFirstTime(person, 'ben@example.vn')
  await person.sees("Choose the profile that's right for your management")
})
