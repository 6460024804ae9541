import {
  applyKeyToJar,
  createJarParts,
  findSplitTotalError,
  type SplitUnit,
  sumAddedAmounts,
} from './jarSplit'

const createParts = (income: number, ...amounts: number[]) =>
  createJarParts(
    amounts.map((addAmount, index) => ({ type: `jar ${index}`, initialAmount: 0, addAmount })),
    income,
  )

/** Clears the first jar and types the keys into it. */
const retype = (
  parts: ReturnType<typeof createParts>,
  keys: string,
  unit: SplitUnit,
  income: number,
) =>
  ['⌫', '⌫', '⌫', '⌫', '⌫', '⌫', ...keys].reduce<ReturnType<typeof applyKeyToJar>>(
    (typed, key) => applyKeyToJar(typed, 0, { key, unit, income }),
    parts,
  )

it('assigns the remaining percentage to the last jar', () => {
  const percents = (...amounts: number[]) =>
    createParts(1000, ...amounts).map((part) => part.percent)
  expect(percents(550, 100, 100, 100, 100, 50)).toEqual([55, 10, 10, 10, 10, 5])
  expect(percents(500, 0, 0)).toEqual([50, 0, 50])
  expect(percents(195, 195, 195, 195, 205, 15)).toEqual([20, 20, 20, 20, 21, 0])
})

it('does not change the split when a key is rejected', () => {
  const parts = createParts(1000, 333.33, 333.33, 333.34)
  expect(applyKeyToJar(parts, 2, { key: '5', unit: 'AMOUNT', income: 1000 })).toEqual(parts)
})

it('does not make a jar negative when the others already exceed the income', () => {
  const parts = createParts(1000, 0, 504, 500)
  expect(retype(parts, '0', 'PERCENT', 1000)[0]).toMatchObject({ add: 0, percent: 0 })
})

it.each<[keys: string, SplitUnit, income: number, add: number | string, percent: number]>([
  ['20', 'PERCENT', 1000, 200, 20],
  ['25', 'PERCENT', 1000, 250, 25],
  ['1000', 'PERCENT', 1000, 1000, 100],
  ['20', 'PERCENT', 1000.01, 200.01, 20],
  ['19', 'PERCENT', 1000.01, 190, 19],
  ['95', 'AMOUNT', 1000, '95', 10],
  ['94', 'AMOUNT', 1000, '94', 9],
  ['1.234', 'AMOUNT', 1000, '1.23', 0],
  ['1.2.3', 'AMOUNT', 1000, '1.23', 0],
])('typing %s as %s of an income of %d', (keys, unit, income, add, percent) => {
  const parts = retype(createParts(income, 200, 500, 300), keys, unit, income)
  expect(parts[0]).toMatchObject({ add, percent })
})

it('rounds a percentage so that the total is 100 for an income with cents', () => {
  const parts = createParts(1000.5, 100.05, 450.22, 450.23)
  expect(retype(parts, '95', 'AMOUNT', 1000.5)[0]).toMatchObject({ add: '95', percent: 10 })
})

it('does not make a percentage negative when the others already exceed the income', () => {
  const parts = createParts(1000.5, 0, 1010.5, 0)
  expect(retype(parts, '5', 'AMOUNT', 1000.5)[0]).toMatchObject({ add: '5', percent: 0 })
})

it('compares the total with the income without floating-point errors', () => {
  const parts = createParts(0.3, 0.1, 0.2)
  expect(sumAddedAmounts(parts)).toBe(0.3)
  expect(findSplitTotalError(parts, 0.3)).toBeNull()
  expect(findSplitTotalError(parts, 0.31)).toBe('LOWER_THAN_INCOME')
  expect(findSplitTotalError(parts, 0.29)).toBe('MORE_THAN_INCOME')
})
