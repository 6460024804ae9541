/*
 * Pins the ids and positions of the periods together, because the order does not follow the ids:
 * 16 stands between 3 and 4.
 */
import { TIME_LIST } from './dateRanges'

test('lists the periods in the order in which the app offers them', () => {
  expect(TIME_LIST.map(({ id, key }) => `${id} ${key}`)).toEqual([
    '1 yesterday',
    '2 today',
    '3 last-week',
    '16 this-week',
    '4 last-7-days',
    '5 last-month',
    '6 this-month',
    '7 last-30-days',
    '8 last-quarter',
    '9 this-quarter',
    '10 last-90-days',
    '11 last-year',
    '12 last-365-days',
    '13 this-year',
    '14 all-the-time',
    '15 custom',
  ])
})
