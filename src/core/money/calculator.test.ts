import { applyCalculatorKey, evaluateExpression } from './calculator'

const pressKeys = (keys: string, text = '0') => [...keys].reduce(applyCalculatorKey, text)

it.each([
  ['123', '123'],
  ['0', '0'],
  ['12345678901', '1234567890'],
  ['1,2345', '1,23'],
  ['1,2,3', '1,23'],
  ['5+,', '5,'],
  ['5+×', '5×'],
  ['12+⌫⌫⌫⌫', '0'],
  // The factors of a product share the digits of one amount, and there are only two.
  ['12345×678901', '12345×67890'],
  ['2×3×4', '2×3×'],
  // Deleting an operator keeps the decimal mark of the number before it.
  ['1,5+⌫,7', '1,57'],
  ['5%3', '5%'],
])('typing %s gives %s', (keys, text) => {
  expect(pressKeys(keys)).toBe(text)
})

it.each([
  ['12+3', '15'],
  ['10÷4', '2.50'],
  ['0-5,5', '-6'],
  ['1÷2000', '0'],
  ['12+', '12'],
  ['2+3×4-6÷3', '12'],
  ['50%', '0.50'],
  ['200+10%', '200.10'],
  ['20%×30', '6'],
  ['10÷50%', '20'],
  ['5÷0', '0'],
  ['0', '0'],
])('evaluates %s to %s', (text, result) => {
  expect(evaluateExpression(text)).toBe(result)
})

it('continues typing after a result', () => {
  expect(pressKeys('=,', '10÷4')).toBe('2.50')
  expect(pressKeys('=5', '10÷4')).toBe('2.50')
  expect(pressKeys('=+1=', '10÷4')).toBe('3.50')
  expect(pressKeys('=-1=', '0-6')).toBe('-7')
})
