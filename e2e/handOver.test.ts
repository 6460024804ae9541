import { prepareJourney } from './journey'
import type { Person } from './Person'

const { mailedLink, newPerson } = prepareJourney()

async function makeAccount(person: Person, name: string, email: string) {
  await person.signsUp(name, email)
  await person.sees('Verify Email')
  await person.open(await mailedLink(email, 'verification'))
  await person.presses('Go to login screen')
  await person.signsIn(email)
  await person.presses('English')
  await person.presses('Continue')
}

test("a guest's ledger goes along into a new account, and stays out of the next one's", async () => {
  const person = await newPerson()
  await person.presses('Continue without account')
  await person.presses('English')
  await person.presses('Continue')
  await person.presses(/Vietnamese Dong/)
  await person.presses('Continue')

  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses('Yes, sign up now')
  await makeAccount(person, 'Anna', 'anna@example.vn')
  await person.sees('Hi, Anna!')
  await person.sees('VND')

  await person.presses('Menu')
  await person.presses('Sign Out')
  await person.presses('Yes, sign out')
  await person.presses('Continue without account')
  await person.sees(/all data will be lost/)
  await person.presses('Cancel')
  await person.presses(/Sign Up/)
  await makeAccount(person, 'Ben', 'ben@example.vn')
  await person.sees("Choose the profile that's right for your management")
})
