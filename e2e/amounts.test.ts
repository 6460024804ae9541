/*
 * Checks that very long amounts are readable on the screens with the least space, at three window
 * widths. Large transactions are first written straight to the database, then three devices sign
 * in to the same account and walk through the same screens. Each screen adds its cut amounts to a
 * list, and the journey passes only if the three lists are empty.
 */
import { findAccountByAddress } from '../server/accounts/account'
import { runInTransaction } from '../server/base/database'
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { createTransaction } from '../server/transactions/saveTransaction'
import { findCutAmounts } from './findCutAmounts'
import { prepareJourney } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney({ withSampleData: true })

/** Records the largest possible amount several times, so that the sums are even longer. */
function recordLargeAmounts() {
  const an = findAccountByAddress('an@example.com')
  if (!an) throw new Error('The sample data has no user An')
  const accountProfileId = an.latestActiveAccountProfileId
  const record = (type: string, category: string) =>
    createTransaction(an, { accountProfileId, type, category, amount: 9_876_543_210.55 })
  // Twelve times 9,876,543,210.55 is 118,518,518,526.60 for expenses and as much for income. The
  // home screen is recognised below by the start of this sum, "118,5", so a change of the count or
  // the amount has to change that text too.
  for (let time = 0; time < 12; time++) {
    record('EXPENSE', 'necessities')
    record('INCOME', 'active-income')
  }
}

/** Returns the amounts that stay cut off. Some texts only shrink to their space after they have appeared. */
async function findLastingCuts({ page }: User) {
  const SHRINK_TIME = 1_000
  const amounts = await findCutAmounts(page)
  // A screen without cuts returns at once, so the waiting time in milliseconds is spent only where
  // something was cut. The second measurement alone counts, as the first may have come before the
  // text shrank.
  if (!amounts.length) return []
  await page.waitForTimeout(SHRINK_TIME)
  return findCutAmounts(page)
}

/** Visits the screens that have little space for amounts, and returns the amounts that are cut off. */
async function findCutAmountsOnScreens(an: User) {
  const cutAmounts: string[] = []
  const checkScreen = async (screen: string, text: string | RegExp) => {
    // Waiting for a text of the screen comes first. Otherwise the amounts of the screen before it
    // could be measured under the wrong name.
    await an.sees(text)
    cutAmounts.push(...(await findLastingCuts(an)).map((amount) => `${screen}: ${amount}`))
  }

  await checkScreen('home', /^118,5/)
  await an.presses('History')
  await checkScreen('history', /^9,876,543,210.55/)
  await an.presses(/Active income/)
  await checkScreen('detail', 'Transaction Date')
  await an.presses('Back')
  await an.presses('Report')
  await checkScreen('report', 'Necessities')

  await an.presses('Home')
  await an.presses('Add Income')
  await an.presses(/^Amount/)
  await an.page.keyboard.type('9876543210.55')
  await checkScreen('calculator', '9,876,543,210.55')
  await an.presses('Done')
  for (const step of ['Select Category', 'Add Tag', 'Jar Budgeting']) {
    await an.presses(`Next: ${step}`)
  }
  // The jar shows 55% of the typed income: 9,876,543,210.55 × 0.55 = 5,432,098,765.8025, rounded
  // to two decimals.
  await checkScreen('cards of the jars', '5,432,098,765.80')
  await an.presses('Table view')
  await checkScreen('table of the jars', '5,432,098,765.80')
  await an.presses('Back')
  return cutAmounts
}

test('shows every amount in full, even in the narrowest window', async () => {
  // The server runs in this same process, so the test can write to its database directly. This has
  // to happen before the devices sign in, because the home screen waits for the large sum.
  runInTransaction(recordLargeAmounts)
  const users = await Promise.all(
    [240, 320, 390].map((width) => newUser({ size: { width, height: 844 } })),
  )
  const results = await Promise.all(
    users.map(async (an) => {
      await an.signsIn('an@example.com', SAMPLE_PASSWORD)
      return findCutAmountsOnScreens(an)
    }),
  )
  // Promise.all keeps the order, so the first list belongs to the width 240, the second to 320 and
  // the third to 390. An entry such as "report: …" names the screen.
  expect(results).toEqual([[], [], []])
})
