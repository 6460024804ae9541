import { evaluate, pressKey } from './calculator'

const press = (keys: string, text = '0') => [...keys].reduce(pressKey, text)

it.each([
  ['123', '123'],
  ['0', '0'],
  ['12345678901', '1234567890'],
  ['1,2345', '1,23'],
  ['1,2,3', '1,23'],
  ['5+,', '5,'],
  ['5+×', '5×'],
  ['12+⌫⌫⌫⌫', '0'],
  // A product has the digits of one amount, and only two factors.
  ['12345×678901', '12345×67890'],
  ['2×3×4', '2×3×'],
  // An operator taken back leaves the number with the mark that it had.
  ['1,5+⌫,7', '1,57'],
  ['5%3', '5%'],
])('%s writes %s', (keys, text) => {
  expect(press(keys)).toBe(text)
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
])('%s is %s', (text, result) => {
  expect(evaluate(text)).toBe(result)
})

it('goes on from a result', () => {
  expect(press('=,', '10÷4')).toBe('2.50')
  expect(press('=5', '10÷4')).toBe('2.50')
  expect(press('=+1=', '10÷4')).toBe('3.50')
  expect(press('=-1=', '0-6')).toBe('-7')
})
