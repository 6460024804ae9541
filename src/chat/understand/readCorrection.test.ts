import { MessageAnalyzer } from './MessageAnalyzer'
import { isCorrectionOf, readCorrection } from './readCorrection'

const coffee = { amount: 3.6, description: 'coffee' }
const pho = { amount: 45_000, description: 'phở' }

test.each([
  ['no, 3.40', coffee, 3.4],
  ['i mean coffee 3.40', coffee, 3.4],
  ['no, the coffee was 3.40', coffee, 3.4],
  ['sorry, 3.40', coffee, 3.4],
  ['3.40, not 3.60', coffee, 3.4],
  ['3.40, not 3.80', coffee, undefined],
  ['i mean tea 3.40', coffee, undefined],
  ['no, 3.40 yesterday', coffee, undefined],
  ['coffee 3.40', coffee, undefined],
  ['delete coffee 3.60', coffee, undefined],
  ['nhầm, 35k', pho, 35_000],
  ['à nhầm phở 35k', pho, 35_000],
  ['a nham 35k', pho, 35_000],
  ['35k chứ không phải 45k', pho, 35_000],
  ['nhầm, sữa 35k', pho, undefined],
  ['cà phê 35k thôi', pho, undefined],
])('corrects with "%s" the amount of %j to %s', (text, transaction, amount) => {
  const correction = readCorrection(MessageAnalyzer.getAction(text, 'en'))
  const isAbout = correction !== undefined && isCorrectionOf(correction, transaction)
  expect(isAbout ? correction.amount : undefined).toBe(amount)
})
