import { findCorrection, findNewAmount } from './findCorrection'
import { MessageAnalyzer } from './MessageAnalyzer'

const coffee = { amount: 3.6, description: 'coffee' }
const pho = { amount: 45_000, description: 'phở' }

test.each([
  ['no, 3.40', coffee, 3.4],
  ['i mean coffee 3.40', coffee, 3.4],
  ['no, the coffee was 3.40', coffee, 3.4],
  ['sorry, 3.40', coffee, 3.4],
  ['can you change the coffee to 3.40', coffee, 3.4],
  ['can you change the tea to 3.40', coffee, undefined],
  ['sry 3.40', coffee, 3.4],
  ['sorry 3.40', coffee, 3.4],
  ['those were 3.40', coffee, 3.4],
  ['coffee 3.40 sorry', coffee, 3.4],
  ['coffee was 3.40', coffee, 3.4],
  ['tea was 3.40', coffee, undefined],
  ['coffee was 3.40 yesterday', coffee, undefined],
  ['sorry, also coffee 3.40', coffee, undefined],
  ['hmm wait, the coffee one', coffee, undefined],
  ['sorry sweets 3.40', coffee, undefined],
  ['ups 3.40', coffee, undefined],
  ['total 3.40', coffee, undefined],
  ['no i put in 3.40', coffee, 3.4],
  ['3.40, not 3.60', coffee, 3.4],
  ['not 3.60, 3.40', coffee, 3.4],
  ['not 3.60, 3.80', coffee, 3.8],
  ['3.40, not 3.80', coffee, undefined],
  ['3.60, not 3.40', coffee, 3.6],
  ['i mean tea 3.40', coffee, undefined],
  ['i want to change this one', coffee, undefined],
  ['no, 3.40 yesterday', coffee, undefined],
  ['coffee 3.40', coffee, undefined],
  ['delete coffee 3.60', coffee, undefined],
  ['nhầm, 35k', pho, 35_000],
  ['xin lỗi 35k', pho, 35_000],
  ['tien no 50k', pho, undefined],
  ['à nhầm phở 35k', pho, 35_000],
  ['a nham 35k', pho, 35_000],
  ['í lộn, 35k', pho, 35_000],
  ['35k chứ không phải 45k', pho, 35_000],
  ['k phải 45, 35k', pho, 35_000],
  ['45k chứ không phải 35k', pho, 45_000],
  ['không phải 45k mà phải 35k', pho, 35_000],
  ['ý mình là 50k cơ', pho, 50_000],
  ['ghi nhầm 50k', pho, 50_000],
  ['sua lai 50k', pho, 50_000],
  ['sua ca phe 50k', { amount: 45_000, description: 'cà phê' }, 50_000],
  ['bạn sửa phở thành 35k', pho, 35_000],
  ['anh muốn sửa một cái', pho, undefined],
  ['nhầm, sữa 35k', pho, undefined],
  ['cà phê 35k thôi', pho, undefined],
])('corrects with "%s" the amount of %j to %s', (text, transaction, amount) => {
  const correction = findCorrection(MessageAnalyzer.getAction(text, 'en'))
  expect(correction && findNewAmount(correction, transaction)?.amount).toBe(amount)
})

test.each([
  ['sorry, forgot the bus 2', 'ADD_EXPENSE'],
  ['xin lỗi quên cà phê 45k', 'ADD_EXPENSE'],
  ['no, bus 2', 'ADD_EXPENSE'],
  ['i mean tea 4', 'ADD_EXPENSE'],
  ['nhầm, cà phê 35k', 'ADD_EXPENSE'],
  ['nhầm, cà phê 35k hôm qua', 'UPDATE'],
  ['ghi nhầm cà phê 35k', 'UPDATE'],
  ['sorry, the bus was 2', 'UPDATE'],
  ['set the boiler date to the 14th', 'UPDATE'],
])('takes "%s" for %s if it corrects no payment', (text, type) => {
  const parts = MessageAnalyzer.getAction(text, 'en')
  const part = findCorrection(parts)?.payment ?? parts[0]
  expect(part?.actions[0]?.type).toBe(type)
})
