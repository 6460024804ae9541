import { findCorrectedTransaction, findNamedTransaction } from './findNamedTransaction'

const transactions = [
  { description: 'Trà sữa trân châu', amount: 55_000 },
  { description: 'Cà phê', amount: 30_000 },
  { description: 'Coffee with Ben', amount: 4.5 },
  { description: 'Cà phê', amount: 55_000 },
]

test.each([
  ['trà sữa 55k', 0],
  ['tra sua 55', 0],
  ['55k', 0],
  ['xoá cái cà phê 55k đi', 3],
  ['cái cà phê', 1],
  ['the coffee please', 2],
  ['coffee 4.50', 2],
  ['trà sữa 45k', undefined],
  ['bánh mì 55k', undefined],
  ['that one', undefined],
  ['how are you', undefined],
  ['cà phê ngon quá', undefined],
])('"%s" names the transaction %s', (said, place) => {
  expect(findNamedTransaction(said, transactions)).toBe(
    place === undefined ? undefined : transactions[place],
  )
})

test.each([
  ['cà phê 60k', 'trà sữa là 55k chứ không phải 60k', 3],
  ['55', 'coffee was 55 not 4.50', 2],
  ['55', 'wait 55', 0],
])('"%s" after "%s" names the transaction %s', (said, wish, place) => {
  expect(findNamedTransaction(said, transactions, wish)).toBe(transactions[place])
})

test.each([
  ['cà phê 35k', undefined, 1],
  ['bánh mì 35k', 'wait 35k', undefined],
  ['35k', 'wait 35k', 0],
  ['35k', undefined, undefined],
])('"%s" after "%s" corrects the transaction %s', (said, wish, place) => {
  const found = place === undefined ? undefined : transactions[place]
  expect(findCorrectedTransaction(said, transactions, wish)).toBe(found)
})
