import { findNamedTransaction } from './findNamedTransaction'

const transactions = [
  { description: 'Trà sữa trân châu', amount: 55_000 },
  { description: 'Cà phê', amount: 30_000 },
  { description: 'Coffee with Ben', amount: 4.5 },
  { description: 'Cà phê', amount: 55_000 },
]

test.each([
  ['trà sữa 55k', 0],
  ['tra sua 55', 0],
  ['xoá cái cà phê 55k đi', 3],
  ['cái cà phê', 1],
  ['the coffee please', 2],
  ['coffee 4.50', 2],
  // Payments and small talk
  ['55k', undefined],
  ['coffee 5', undefined],
  ['coffee with Chi 4.50', undefined],
  ['trà sữa 45k', undefined],
  ['bánh mì 55k', undefined],
  ['that one', undefined],
  ['how are you', undefined],
  ['cà phê ngon quá', undefined],
])('finds the transaction in "%s" at index %s', (text, index) => {
  expect(findNamedTransaction(text, transactions)).toBe(
    index === undefined ? undefined : transactions[index],
  )
})
