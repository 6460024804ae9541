import { convertToPeriodKey } from './periodNames'

test.each([
  ['today please', 'today'],
  ['for this month', 'this-month'],
  ['the last week', 'last-week'],
  ['ok, the past 7 days then', 'last-7-days'],
  ['everything', 'all-the-time'],
  ['tuần này nhé', 'this-week'],
  ['trong tháng này', 'this-month'],
  ['cho mình xem hôm nay thôi', 'today'],
  ['hqua', 'yesterday'],
  ['nam ngoai di', 'last-year'],
  ['tháng vừa rồi ạ', 'last-month'],
  // Texts that contain more than a period
  ['report this month', 'report this month'],
  ['today was nice', 'today was nice'],
  ['since last week', 'since last week'],
  ['hôm nay ăn gì', 'hôm nay ăn gì'],
])('converts the text "%s" to %s', (text, name) => {
  expect(convertToPeriodKey(text)).toBe(name)
})
