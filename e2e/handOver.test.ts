import { prepareJourney } from './journey'
import type { Person } from './Person'

const { newPerson } = prepareJourney()

/** From the sign-up form into the new account. */
async function enterNewAccount(person: Person, name: string, email: string) {
  await person.signsUp(name, email)
  await person.signsIn(email)
  await person.presses('English')
  await person.presses('Continue')
}

test("a guest's ledger goes along into a new account, and stays out of the next one's", async () => {
  const person = await newPerson()
  await person.startsAsGuest()
  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses('Yes, sign up now')
  await enterNewAccount(person, 'Anna', 'anna@example.vn')
  await person.sees('Hi, Anna!')
  await person.sees('₫')

  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses('Yes, sign out')
  await person.presses('Continue without account')
  await person.sees(/all data will be lost/)
  await person.presses('Cancel')
  await person.presses(/Sign Up/)
  await enterNewAccount(person, 'Ben', 'ben@example.vn')
  await person.sees("Choose the profile that's right for your management")
})
