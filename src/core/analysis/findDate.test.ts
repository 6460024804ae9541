/*
 * Checks which day `findDate` recognizes in a message, always seen from the same fixed moment so
 * that relative days have stable results. The first table also checks which words count as the
 * day, by removing them with `splitDate` and comparing the rest. The second covers dates with a
 * slash, whose order depends on the app's language and on the text. The third lists texts that
 * look as if they contain a day but must give no date.
 */
import { findDate } from './findDate'

/** A Wednesday. */
const TODAY = Date.parse('2027-03-10T09:00Z')

/** Returns the day, and the text without it. */
function splitDate(text: string) {
  const day = findDate(text, TODAY)
  // The time is cut off only if it is still 09:00, so a result that lost the time of day of
  // `TODAY` would fail the comparison.
  return [
    day && new Date(day.date).toISOString().replace(/T09:00.*/, ''),
    text
      .replace(day?.written ?? '', '')
      .replace(/\s+/g, ' ')
      .trim(),
  ]
}

// Days lie in the past or are today: "on wednesday" is 10 March itself, but "last wednesday" is
// the 3rd. "12 march" is two days ahead, so it falls in 2026. "ngày 31" goes back to January,
// because 31 March is still to come and February has only 28 days.
test.each([
  ['taxi yesterday morning 9', '2027-03-09', 'taxi 9'],
  ['2 days ago dentist 90', '2027-03-08', 'dentist 90'],
  ['dentist 90 a week ago', '2027-03-03', 'dentist 90'],
  ['3 ngày trước sửa xe 200k', '2027-03-07', 'sửa xe 200k'],
  ['cách đây hai hôm sửa xe 200k', '2027-03-08', 'sửa xe 200k'],
  ['sáng hôm qua phở 40k', '2027-03-09', 'phở 40k'],
  ['hqua phở 40k', '2027-03-09', 'phở 40k'],
  ['ăn sáng hôm qua 40k', '2027-03-09', 'ăn sáng 40k'],
  ['sáng qua phở 40k', '2027-03-09', 'phở 40k'],
  ['cf 25k chieu qua', '2027-03-09', 'cf 25k'],
  ['ăn trưa qua 45k', '2027-03-09', 'ăn trưa 45k'],
  ['trưa hôm kia bún 35k', '2027-03-08', 'bún 35k'],
  ['on monday taxi 15', '2027-03-08', 'taxi 15'],
  ['taxi 15 on wednesday', '2027-03-10', 'taxi 15'],
  ['last friday drinks 42', '2027-03-05', 'drinks 42'],
  ['last wednesday drinks 42', '2027-03-03', 'drinks 42'],
  ['drinks 42 saturday night', '2027-03-06', 'drinks 42'],
  ['on tuesday last week gym 30', '2027-03-02', 'gym 30'],
  ['thứ 2 đổ xăng 50k', '2027-03-08', 'đổ xăng 50k'],
  ['ăn trưa 65 thứ 2', '2027-03-08', 'ăn trưa 65'],
  ['ăn trưa thứ hai tuần trước 65k', '2027-03-01', 'ăn trưa 65k'],
  ['tối thứ 6 xem phim 120k', '2027-03-05', 'xem phim 120k'],
  ['hom thu 3 tra sua 42k', '2027-03-09', 'tra sua 42k'],
  ['chủ nhật nhậu 700k', '2027-03-07', 'nhậu 700k'],
  ['ngày 28 cắt tóc 80k', '2027-02-28', 'cắt tóc 80k'],
  ['hom 5 dong quy lop 100k', '2027-03-05', 'dong quy lop 100k'],
  ['ngày 31 cắt tóc 80k', '2027-01-31', 'cắt tóc 80k'],
  ['ngày 25 tháng 12 ăn tối 500k', '2026-12-25', 'ăn tối 500k'],
  ['haircut 35 dec 28', '2026-12-28', 'haircut 35'],
  ['12 march haircut 19', '2026-03-12', 'haircut 19'],
  ['rent 1,200 paid on the 1st', '2027-03-01', 'rent 1,200 paid'],
])('finds in "%s" the date %s', (text, ...expected) => {
  expect(splitDate(text)).toEqual(expected)
})

// "12/5" is 5 December with the app in English and 12 May in Vietnamese, but Vietnamese words in
// the text win over an English app. "25/12" can only be 25 December, as there is no month 25.
test.each([
  ['gas 30 on 12/5', 'en', '2026-12-05'],
  ['2/9 gas 30', 'en', '2027-02-09'],
  ['gas 30 on 25/12', 'en', '2026-12-25'],
  ['gas 30 on 12/5', 'vi', '2026-05-12'],
  ['xăng 30k 12/5', 'en', '2026-05-12'],
  ['xang 30k ngay 12/5', 'en', '2026-05-12'],
])('finds in "%s", with the app in "%s", the date %s', (text, language, day) => {
  // A missing date becomes 1970, so the test fails with a readable difference and does not throw.
  const { date = 0 } = findDate(text, TODAY, language) ?? {}
  expect(new Date(date).toISOString()).toBe(`${day}T09:00:00.000Z`)
})

// Some rows differ from a valid day only by what follows: "3 ngày trước" alone means three days
// ago, but before "tết" it means three days before the holiday. "8/3" was just two days ago, so
// being in the future cannot be what rules it out.
test.each([
  // Days in the future, and due dates
  'rent 525 due on the 1st',
  'big red and barbacoa for sunday 31',
  'tickets to the match on saturday 45',
  'pension 5k before 5 april',
  'đặt bàn thứ 7 500k',
  'trả góp 7tr2 ngày 15 hằng tháng',
  'vé xem phim thứ 7 tới 200k',
  '3 ngày trước tết mua hoa 200k',
  // Names and numbers
  'black friday headphones 60',
  "tgi friday's 45",
  'hoa 8/3 cho má 150k',
  'gym 24/7 30',
  'con thứ 2 đóng học phí 2tr',
  // "Qua" as a preposition (to, by), and others
  'chiều qua nhà bạn ăn 50k',
  'ăn trưa qua grab 50k',
  'thu 3 khách 300k',
  'thuê xe 3 ngày 360k',
  'tiền bến ngày 20 ngàn',
  'ăn vặt ngày 3 bữa 50k',
  'lunch on 5th avenue 40',
  'payout december 14 000',
  'youtube oct 94.12',
  'sun cream 12',
  'spent on sun cream 12',
])('finds no payment date in "%s"', (text) => {
  // With no result, `extractDate` leaves the text unchanged, so these words stay in it.
  expect(findDate(text, TODAY)).toBeUndefined()
})
