import { findByAddress } from '../server/accounts/account'
import { transaction } from '../server/base/database'
import { createTransaction } from '../server/transactions/write'
import { WORLD_PASSWORD } from '../server/world/people'
import { findCutAmounts } from './findCutAmounts'
import { prepareJourney } from './journey'
import type { Person } from './Person'

const { newPerson } = prepareJourney({ withWorld: true })

/** As much as one may record, so often that the sums are longer still. */
function recordFortunes() {
  const an = findByAddress('an@example.com')
  if (!an) throw new Error('Nobody lives in the sample world')
  const accountProfileId = an.latestActiveAccountProfileId
  const record = (type: string, category: string) =>
    createTransaction(an, { accountProfileId, type, category, amount: 9_876_543_210.55 })
  for (let time = 0; time < 12; time++) {
    record('EXPENSE', 'necessities')
    record('INCOME', 'active-income')
  }
}

/** Everywhere an amount has less room than elsewhere. */
async function looksAround(an: Person) {
  const found: string[] = []
  const looks = async (at: string, text: string | RegExp) => {
    await an.sees(text)
    found.push(...(await findCutAmounts(an.page)).map((amount) => `${at}: ${amount}`))
  }

  await looks('home', /^118,5/)
  await an.presses('History')
  await looks('history', /^9,876,543,210.55/)
  await an.presses(/Active income/)
  await looks('detail', 'Transaction Date')
  await an.presses('Back')
  await an.presses('Report')
  await looks('report', 'Necessities')

  await an.presses('Home')
  await an.presses('Add Income')
  await an.presses(/^Amount/)
  await an.page.keyboard.type('9876543210.55')
  await looks('calculator', '9,876,543,210.55')
  await an.presses('Done')
  for (const step of ['Select Category', 'Add Tag', 'Jar Budgeting']) {
    await an.presses(`Next: ${step}`)
  }
  await looks('cards of the jars', '5,432,098,765.80')
  await an.presses('Table view')
  await looks('table of the jars', '5,432,098,765.80')
  await an.presses('Back')
  return found
}

test('an amount is read whole in the narrowest window, wherever it stands', async () => {
  transaction(recordFortunes)
  const people = await Promise.all(
    [240, 320, 390].map((width) => newPerson({ size: { width, height: 844 } })),
  )
  const cut = await Promise.all(
    people.map(async (an) => {
      await an.signsIn('an@example.com', WORLD_PASSWORD)
      return looksAround(an)
    }),
  )
  expect(cut).toEqual([[], [], []])
})
