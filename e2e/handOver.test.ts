import { prepareJourney } from './journey'
import type { Person } from './Person'

const { newPerson } = prepareJourney()

async function signsOut(person: Person, answer: string) {
  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses(answer)
}

/** The first time that an account comes in, it is asked for its language. */
async function entersAnew(person: Person, email: string) {
  await person.signsIn(email)
  await person.presses('English')
  await person.presses('Continue')
}

test("a guest's ledger goes along into a new account, and is there whoever has come in between", async () => {
  const person = await newPerson()
  await person.startsAsGuest()
  await person.presses('Chat with Tavi Ro')
  await person.tells('coffee 30k')
  await person.sees('Change category')
  await person.presses('Back')
  await person.presses('Close')
  await signsOut(person, 'Yes, sign up now')
  await person.signsUp('Anna', 'anna@example.vn')
  await entersAnew(person, 'anna@example.vn')
  await person.sees('Hi, Anna!')
  await person.sees('30,000')
  await signsOut(person, 'Yes, sign out')

  await person.startsAsGuest()
  await signsOut(person, 'No, just sign out')
  await person.presses(/Sign Up/)
  await person.signsUp('Ben', 'ben@example.vn')
  await person.signsIn('anna@example.vn')
  await person.sees('30,000')
  await signsOut(person, 'Yes, sign out')
  await entersAnew(person, 'ben@example.vn')
  await person.sees("Choose the profile that's right for your management")
})
