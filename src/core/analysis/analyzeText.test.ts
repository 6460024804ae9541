/*
 * Runs whole texts through `analyzeText`, with the real model weights and the rules around them,
 * so a change to either can break a row. The large table compares the values of the amounts. The
 * tests after it check whether a text reports a payment, which part of the text an amount covers,
 * and which currency `chooseCurrency` picks for a given ledger. `amounts` can hold money even if
 * nothing was paid, so the first two tables are independent checks.
 */
import { chooseCurrency, replaceAmountsByDigits } from './analyzeAmount'
import { analyzeText } from './analyzeText'

// Digits that follow a unit directly are read like decimals: "1tr50" is 1,500,000, "1tr250" is
// 1,250,000 and "1tr050" is 1,050,000. After a space, two digits count thousands, so "1 triệu 50"
// is 1,050,000, but a single digit still counts hundreds of thousands, so "3 triệu 5" is
// 3,500,000. An empty list means that none of the numbers may be taken for money, as with dates,
// counts and phone numbers.
test.each<[string, number[]]>([
  // Typed amounts
  ['30k', [30_000]],
  ['30 K', [30_000]],
  ['1.5m', [1_500_000]],
  ['2tr', [2_000_000]],
  ['2tr5', [2_500_000]],
  ['1tr250', [1_250_000]],
  ['1tr50', [1_500_000]],
  ['1tr050', [1_050_000]],
  ['1 triệu 50', [1_050_000]],
  ['3 triệu 5', [3_500_000]],
  ['2 trieu ruoi', [2_500_000]],
  ['triệu rưỡi', [1_500_000]],
  ['1 triệu 200 nghìn', [1_200_000]],
  ['2 tỷ 5', [2_500_000_000]],
  ['500 nghìn', [500_000]],
  ['50 ngàn', [50_000]],
  ['5 củ', [5_000_000]],
  ['het 2 cu', [2_000_000]],
  ['ban iphone 12 cu 5tr', [5_000_000]],
  ['1,234.50', [1234.5]],
  ['1.234,50', [1234.5]],
  ['12 000 000', [12_000_000]],
  ['50 000', [50_000]],
  ['12345678901', [12_345_678_901]],
  ['100000 petrol', [100_000]],
  ['ăn tối 350000, cà phê 30000', [350_000, 30_000]],
  ['$5', [5]],
  ['app $.99', [0.99]],
  ['5 USD', [5]],
  ['50 cents', [0.5]],
  ['50.000đ', [50_000]],
  ['50kđ', [50_000]],
  // A unit after thousands, and decimals before "tr" (million)
  ['30.000k', [30_000]],
  ['1.500k', [1_500_000]],
  ['1.250tr', [1_250_000]],
  // Spoken amounts
  ['hai trăm nghìn', [200_000]],
  ['ba muoi lam nghin', [35_000]],
  ['hai triệu năm trăm nghìn', [2_500_000]],
  ['một triệu hai tiền điện', [1_200_000]],
  ['một triệu hai người', [1_000_000]],
  ['2 trăm', [200]],
  ['nửa triệu', [500_000]],
  ['half a million', [500_000]],
  ['a half million', [500_000]],
  // Without accents "nửa" (half) and "nữa" (more) are the same word.
  ['nua trieu tien dien', [500_000]],
  ['ca phe 30k nua', [30_000]],
  ['them 1tr nua', [1_000_000]],
  ['a hundred and twenty dollars', [120]],
  ['lunch twenty five', [25]],
  ['one coffee', []],
  ['bà Trâm', []],
  // Several amounts
  ['ăn trưa 30k 50k', [30_000, 50_000]],
  ['rent 1200, water 30', [1200, 30]],
  // Dates, times, years and periods
  ['25/12 50k', [50_000]],
  ['map of 1/1/1066 20', [20]],
  ['12.03.2024', []],
  ['lương tháng 3 15000000', [15_000_000]],
  ['lương 15000000 tháng 3', [15_000_000]],
  ['lunch on march 5 14', [14]],
  ['thứ 7 lúc 7:30 50', [50]],
  ['7h30', []],
  ['năm 2024', []],
  ['macbook 1999', [1999]],
  ['last-7-days', []],
  ['last-365-days', []],
  ['7 ngày qua', []],
  // Counts, measures and names
  ['2 ly cà phê 60k', [60_000]],
  ['2 ly cà phê', []],
  ['mua 5kg gạo', []],
  ['1 triệu 2 người', [1_000_000]],
  ['12 eggs 3', [3]],
  ['2 x coffee 9', [9]],
  ['bread 3.20 x2', [6.4]],
  ['has 2 bugs', []],
  ['iPhone 15 22tr5', [22_500_000]],
  ['room 302 $50', [50]],
  ['7up a4 7-eleven 35k', [35_000]],
  ['giảm 50% còn 120k', [120_000]],
  ['dây sạc 2m 100k', [100_000]],
  ['nệm 1m6 3tr', [3_000_000]],
  ['2 củ hành 10k', [10_000]],
  ['đà lạt 3n2đ 4tr5', [4_500_000]],
  // Lengths and distances that look like millions and thousands
  ['3m charger cable 12.50', [12.5]],
  ['5m usb cable 8', [8]],
  ['usb cable 5m 8', [8]],
  ['fabric 4m 30', [30]],
  ['6 for 2m of rope', [6]],
  ['5k fun run 20', [20]],
  ['4k samsung tv 320', [320]],
  ['tiền nhà 5m điện 300', [5_000_000, 300]],
  // The total of several items
  ['sold 6 cupcake boxes 72', [72]],
  ['bought 3 hot dogs 45', [45]],
  ['paid for 12 eggs 30', [30]],
  // Lists with a price for each item, and numbers that are not prices
  ['coffee 4 lunch 12', [4, 12]],
  ['15 cab 8 sandwich', [15, 8]],
  ['hotel 200 breakfast 12.50', [200, 12.5]],
  ['toy story 3 tickets 30', [30]],
  ['2 seats for the 9.30 show 26 total', [26]],
  ['bus 14 feb 3', [3]],
  ['vá xe 2 lỗ 40k', [40_000]],
  // Lists with quantities
  ['milk 2, 12 eggs 3.20', [2, 3.2]],
  ['taxi 18 12 eggs 7', [18, 7]],
  ['20 stamps 6', [6]],
  ['40 dinner table 5', [40]],
  // Two payments. In the last text, 50k is the banknote for the first one.
  ['phở 45k sau đó cá 120k', [45_000, 120_000]],
  ['lunch 12 as well as milk 9', [12, 9]],
  ['rau 20k dưa 25k', [20_000, 25_000]],
  ['rau 20k dua 15k', [20_000, 15_000]],
  ['rau 20k đưa 50k', [20_000]],
  // Short forms
  ['ba trăm bảy lăm nghìn', [375_000]],
  ['lẩu ba trăm hai', [320]],
  ['eleven fifty', [11.5]],
  ['hết 3 lít rưỡi', [350_000]],
  ['xăng 2 lít 50k', [50_000]],
  ['8 man 2', [82_000]],
  ['tram 3', [3]],
  ['lunch 12 ty!', [12]],
  ['truck payment six eighty', [680]],
  ['dinner for two fifty five', [55]],
  ['shoes 1 200 eur', [1200]],
  ['pho 2 50', [2.5]],
  ['coffee 3..80', [3.8]],
  // Phone numbers
  ['gọi 0901234567', []],
  ['nạp 090 123 4567 50000', [50_000]],
  ['+84 901 234 567', []],
])('finds in "%s" the amounts %j', (text, amounts) => {
  // Compares `value` and not `price`: in "bread 3.20 x2" the value is 6.4, although the number as
  // written is 3.2. The amounts must also come in the order of the text.
  expect(analyzeText(text).amounts.map(({ value }) => value)).toEqual(amounts)
})

// In the first two texts, the only number is the day of a date, which never makes a payment by
// itself. In the third, 4tr is a price besides the day. In the fourth, a number stands before
// "ngày", so 15 is a price for one day and not a date.
test.each([
  ['mùng 5 đóng tiền nhà', false],
  ['ngày 15 đóng học phí', false],
  ['mùng 5 đóng tiền nhà 4tr', true],
  ['gửi xe 1 ngày 15', true],
  ['cà phê 15', true],
])('whether "%s" reports a payment: %s', (text, isPaid) => {
  expect(analyzeText(text).isPaid).toBe(isPaid)
})

test('returns the position of an amount with the words before it', () => {
  const written = (text: string) =>
    analyzeText(text).amounts.map(({ type, start, end }) => [type, text.slice(start, end)])
  // The range grows to the left over the connecting word "hết" and includes the currency, but
  // leaves out "nhé".
  expect(written('phở hết 50.000 đồng nhé')).toEqual([['MONEY', 'hết 50.000 đồng']])
  // In NFD, accents are separate characters, so the text is longer. The positions must still fit
  // the text as it was passed in, and not a normalized copy. The colon counts as a connecting word
  // here.
  expect(written('tiền nhà: 3 triệu 5'.normalize('NFD'))).toEqual([
    ['MONEY', ': 3 triệu 5'.normalize('NFD')],
  ])
  // The range of "50-60k" starts at the lower number but has the value of the upper one, so both
  // numbers are replaced by a single amount. The double spaces arise because each replacement adds
  // its own space on both sides and those of the text stay.
  expect(replaceAmountsByDigits('taxi 50-60k, phở ba mươi nghìn')).toBe(
    'taxi  $60000 , phở  $30000 ',
  )
})

test('finds the currency of an amount', () => {
  // The analysis does not depend on the ledger. Its currency only matters in `chooseCurrency`,
  // which falls back to it if the amount names no currency.
  const findCurrency = (text: string, ledgerCurrency: string) =>
    chooseCurrency(analyzeText(text).amounts[0]?.currencies, ledgerCurrency)
  // The ledger currency is not among the candidates, so the first candidate wins, which is the
  // most common one.
  expect(findCurrency('lunch 12 dollars', 'VND')).toBe('USD')
  expect(findCurrency('lunch $12', 'AUD')).toBe('AUD')
  expect(findCurrency('lunch 12 usd', 'AUD')).toBe('USD')
  // The sign decides even though the number is written with a comma and a point, and the ledger is
  // in another currency.
  expect(findCurrency('electricity ₱2,846.15', 'USD')).toBe('PHP')
  expect(findCurrency('ăn trưa 50.000đ', 'USD')).toBe('VND')
  expect(findCurrency('ăn trưa 50k', 'EUR')).toBe('EUR')
  // "Won" is a verb before an amount, and a currency after it.
  expect(findCurrency('won 50', 'USD')).toBe('USD')
  expect(findCurrency('50000 won', 'USD')).toBe('KRW')
})
