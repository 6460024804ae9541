/*
 * Checks what `analyzePaymentMessage` reads from Vietnamese and English chat messages. The first
 * table compares whole results without a currency of the profile; the later tests each look at one
 * field: the date across changes of the UTC offset, the amount, the currency and the type. Tests
 * that check dates run at a simulated time, because "yesterday" or a date without a year depends
 * on the current moment.
 */
import { runWithSimulatedTime } from '../base/time.ts'
import { analyzePaymentMessage } from './analyzePaymentMessage.ts'

const VIETNAM = '+07:00'
/** A Wednesday morning in Vietnam. */
const NOW = Date.parse('2027-03-10T02:00:00Z')

/**
 * Rows spread one of these first and then override what differs. A null currency or date means
 * that the message names none.
 */
const EXPENSE = { type: 'EXPENSE', category: 'necessities', currency: null, date: null }
const INCOME = { type: 'INCOME', category: 'active-income', currency: null, date: null }

/**
 * A named day keeps the time of day of the message, so the expected dates share the 02:00 UTC of
 * `NOW`.
 */
const on = (day: string) => Date.parse(`${day}T02:00:00Z`)

// Dates without a year or month resolve to the past: on 10 March 2027, "25/12" is in 2026 and
// "ngày 28" is 28 February. The day comes first, as in "2/3" for 2 March, but "12/25/2026" can
// only start with the month. Amounts may have several parts: "22tr5" is 22.5 million, and "1 triệu
// 200 nghìn" adds up to 1,200,000.
test.each([
  ['cà phê 30k', { ...EXPENSE, amount: 30_000, description: 'cà phê' }],
  ['Coffee 30k', { ...EXPENSE, amount: 30_000, description: 'Coffee' }],
  ['ăn phở hết 50.000đ', { ...EXPENSE, amount: 50_000, currency: 'VND', description: 'ăn phở' }],
  ['lunch for $12.50', { ...EXPENSE, amount: 12.5, currency: 'USD', description: 'lunch' }],
  // The description leaves out words such as "I spent", which only say that something was paid.
  ['I spent 23 on takeaway', { ...EXPENSE, amount: 23, description: 'takeaway' }],
  ['mình chi 50k cho ăn trưa', { ...EXPENSE, amount: 50_000, description: 'ăn trưa' }],
  ['add 12 for lunch', { ...EXPENSE, amount: 12, description: 'lunch' }],
  ['ghi giúp mình tiền điện 600k', { ...EXPENSE, amount: 600_000, description: 'tiền điện' }],
  ['Dinner was 18', { ...EXPENSE, amount: 18, description: 'Dinner' }],
  ['ghi 50k ăn trưa', { ...EXPENSE, amount: 50_000, description: 'ăn trưa' }],
  ['I went out and I spent 40 on food', { ...EXPENSE, amount: 40, description: 'food' }],
  ['can you add lunch 12?', { ...EXPENSE, amount: 12, description: 'lunch' }],
  ['um I paid the bill it was 92', { ...EXPENSE, amount: 92, description: 'I paid the bill' }],
  ['beers 3 x 6', { ...EXPENSE, category: 'play', amount: 18, description: 'beers 3' }],
  ['3 vé xe buýt 21 nghìn', { ...EXPENSE, amount: 21_000, description: '3 vé xe buýt' }],
  ['mua 5kg gạo 120k', { ...EXPENSE, amount: 120_000, description: 'mua 5kg gạo' }],
  ['iPhone 15 22tr5', { ...EXPENSE, amount: 22_500_000, description: 'iPhone 15' }],
  ['sửa nhà 1 triệu 200 nghìn', { ...EXPENSE, amount: 1_200_000, description: 'sửa nhà' }],
  ['tủ lạnh 2 triệu rưỡi', { ...EXPENSE, amount: 2_500_000, description: 'tủ lạnh' }],
  ['new bike 1,250 euros', { ...EXPENSE, amount: 1250, currency: 'EUR', description: 'new bike' }],
  ['lương 15tr', { ...INCOME, amount: 15_000_000, description: 'lương' }],
  ['luong thang 3 15tr', { ...INCOME, amount: 15_000_000, description: 'luong thang 3' }],
  ['Salary 1,500 usd', { ...INCOME, amount: 1500, currency: 'USD', description: 'Salary' }],
  ['lương tháng 3: 20 triệu', { ...INCOME, amount: 20_000_000, description: 'lương tháng 3' }],
  ['income tax 300', { ...EXPENSE, amount: 300, description: 'income tax' }],
  ['got paid 500', { ...INCOME, amount: 500, description: 'got paid' }],
  ['nhận phòng 500k', { ...EXPENSE, amount: 500_000, description: 'nhận phòng' }],
  ['book a taxi 50k', { ...EXPENSE, amount: 50_000, description: 'book a taxi' }],
  ['lương khô 20k', { ...EXPENSE, amount: 20_000, description: 'lương khô' }],
  [
    'trả lương nhân viên 5tr',
    { ...EXPENSE, amount: 5_000_000, description: 'trả lương nhân viên' },
  ],
  ['cơm thường 35k', { ...EXPENSE, amount: 35_000, description: 'cơm thường' }],
  [
    'lãi ngân hàng 300k',
    { ...INCOME, category: 'passive-income', amount: 300_000, description: 'lãi ngân hàng' },
  ],
  [
    'sách toán 80k',
    { ...EXPENSE, category: 'education', amount: 80_000, description: 'sách toán' },
  ],
  ['xem phim 120k', { ...EXPENSE, category: 'play', amount: 120_000, description: 'xem phim' }],
  [
    'birthday gift 40$',
    { ...EXPENSE, category: 'give', amount: 40, currency: 'USD', description: 'birthday gift' },
  ],
  [
    'hôm qua ăn trưa 45k',
    { ...EXPENSE, amount: 45_000, date: on('2027-03-09'), description: 'ăn trưa' },
  ],
  [
    'yesterday I paid 40 for food',
    { ...EXPENSE, amount: 40, date: on('2027-03-09'), description: 'food' },
  ],
  [
    'taxi yesterday 90k',
    { ...EXPENSE, amount: 90_000, date: on('2027-03-09'), description: 'taxi' },
  ],
  [
    'ăn tối ngày 2/3 200k',
    { ...EXPENSE, amount: 200_000, date: on('2027-03-02'), description: 'ăn tối' },
  ],
  [
    'dentist 25/12 50k',
    { ...EXPENSE, amount: 50_000, date: on('2026-12-25'), description: 'dentist' },
  ],
  [
    'hotel on 12/25/2026 90',
    { ...EXPENSE, amount: 90, date: on('2026-12-25'), description: 'hotel' },
  ],
  [
    'thứ 2: đổ xăng 50k',
    { ...EXPENSE, amount: 50_000, date: on('2027-03-08'), description: 'đổ xăng' },
  ],
  [
    'ngày 28 cắt tóc 80k',
    { ...EXPENSE, amount: 80_000, date: on('2027-02-28'), description: 'cắt tóc' },
  ],
  ['groceries march 20', { ...EXPENSE, amount: 20, description: 'groceries march' }],
  ['1/2 ký thịt 60k', { ...EXPENSE, amount: 60_000, description: '1/2 ký thịt' }],
  ['map of 1/1/1066 20', { ...EXPENSE, amount: 20, description: 'map of 1/1/1066' }],
  ['đi chợ', { ...EXPENSE, amount: null, description: 'đi chợ' }],
])('analyzes "%s"', (message, expected) => {
  // The type is taken out because it is null when the words leave it open.
  const { type, ...analysis } = runWithSimulatedTime(NOW, () =>
    analyzePaymentMessage(message, VIETNAM),
  )
  // An open type counts as an expense here, so the expense rows accept both null and `EXPENSE`,
  // while the income rows need a definite `INCOME`.
  expect({ type: type ?? 'EXPENSE', ...analysis }).toEqual({ ...expected, tags: [] })
})

// The UTC offset differs between the time of the message and the date that it names.
test.each([
  ['America/New_York', '2026-03-09T00:30-04:00', 'lunch 12 yesterday', '2026-03-08T00:30-05:00'],
  ['America/New_York', '2026-02-10T23:30-05:00', 'lunch 12 on 1/7', '2025-07-01T23:30-04:00'],
  ['Australia/Lord_Howe', '2026-02-10T00:10+11:00', 'lunch 12 on 1/7', '2025-07-01T00:10+10:30'],
  // Summer time began at midnight, so this day had no hour before 01:00.
  ['America/Santiago', '2026-09-07T00:30-03:00', 'lunch 12 yesterday', '2026-09-06T01:30-03:00'],
])('in %s at %s, dates "%s" %s', (zone, now, message, expected) => {
  // The local time of day must stay the same, not the distance in hours. In New York, 00:30 on 9
  // March 2026 is only 23 hours after 00:30 on 8 March, so subtracting 24 hours would end at 23:30
  // on 7 March.
  const { date } = runWithSimulatedTime(Date.parse(now), () => analyzePaymentMessage(message, zone))
  // Both sides are instants in milliseconds, so a result calculated with the offset of the wrong
  // day fails.
  expect(date).toBe(Date.parse(expected))
})

// With VND as the currency of the profile, a small bare number is short for thousands or even
// millions: "45,5" becomes 45,500 and "tiền nhà 2,5" becomes 2,500,000. The wording matters as
// well, since 1250 for electricity is scaled but 2000 for parking is not. A named unit, as in "20
// đồng" or "12 usd", keeps the number as written, and so does a profile in USD.
test.each([
  ['cf 20', 'VND', 20_000],
  ['cà phê hai mốt', 'VND', 21_000],
  ['kẹo 20 đồng', 'VND', 20],
  ['taxi 12 usd', 'VND', 12],
  ['phở 45,5', 'VND', 45_500],
  ['tiền điện 1250', 'VND', 1_250_000],
  ['tiền nhà 2,5', 'VND', 2_500_000],
  ['gửi xe 2000', 'VND', 2000],
  ['photo 1k5', 'VND', 1500],
  ['cf 20', 'USD', 20],
])('reads "%s" in a profile with %s as %d', (message, currency, amount) => {
  expect(analyzePaymentMessage(message, VIETNAM, currency).amount).toBe(amount)
})

// The code "usd" names a single currency, so it wins over the profile. Without a currency of the
// profile, the first table expects USD for "$".
test('reads a symbol of several currencies as the currency of the profile', () => {
  expect(analyzePaymentMessage('lunch $12', VIETNAM, 'AUD').currency).toBe('AUD')
  expect(analyzePaymentMessage('lunch 12 usd', VIETNAM, 'AUD').currency).toBe('USD')
})

// Unlike the first table, this checks the null itself. The category does not depend on it:
// `findCategory` asks `findDirection`, whereas the type comes from `findClearDirection`.
test('returns no type if a payment may be an expense or an income', () => {
  expect(analyzePaymentMessage('tip 2', VIETNAM).type).toBeNull()
  expect(analyzePaymentMessage('tips tonight 45', VIETNAM).type).toBe('INCOME')
})
