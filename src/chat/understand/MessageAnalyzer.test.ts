import { normalizeText } from '@/core/analysis/normalizeText'
import { TIME_LIST } from '@/core/constants/dateRanges'
import { MessageAnalyzer } from './MessageAnalyzer'
import { TransactionAnalyzer } from './TransactionAnalyzer'

const analyze = (text: string, isGroup = false) =>
  MessageAnalyzer.getAction(text, 'vi', isGroup).map(({ message, actions }) => [
    message,
    actions.map(({ type }) => type).join(' '),
  ])

test('returns the last part of a message first, and parts that set a limit last', () => {
  expect(analyze('a 10k;limit 500k;b 20k\ngioi han 1tr;')).toEqual([
    ['', 'MISC'],
    ['b 20k', 'ADD_EXPENSE'],
    ['a 10k', 'ADD_EXPENSE'],
    ['limit 500k', 'SET_LIMIT'],
    ['gioi han 1tr', 'SET_LIMIT'],
  ])
})

test.each([
  ['thịt 80k, rau 25k, trứng 35k', ['thịt 80k', 'rau 25k', 'trứng 35k']],
  ['xăng 50k+rửa xe 30k và phở 40k', ['xăng 50k', 'rửa xe 30k', 'phở 40k']],
  ['coffee 5 and cake 4', ['coffee 5', 'cake 4']],
  ['rent 1,200, water 30', ['rent 1,200', 'water 30']],
  ['phở 45k sau đó cá 120k', ['phở 45k', 'cá 120k']],
  ['lunch 12 as well as milk 9', ['lunch 12', 'milk 9']],
  ['nhà 5m, điện 500k', ['nhà 5m', 'điện 500k']],
  ['ăn trưa, cà phê 50k, taxi 30k', ['ăn trưa, cà phê 50k', 'taxi 30k']],
  ['cafe 25k. banh mi 15k', ['cafe 25k', 'banh mi 15k']],
  // Without a separator
  ['cà phê 30k bánh mì 20k', ['cà phê 30k', 'bánh mì 20k']],
  ['30k cafe 20k banh mi', ['30k cafe', '20k banh mi']],
  // A payment without a description has the same one as the payment before it.
  ['trà 12k, cà phê 30k và 25k', ['trà 12k', 'cà phê 30k', 'cà phê 25k']],
  ['ăn phở 50k rồi uống cà phê 25k', ['ăn phở 50k', 'uống cà phê 25k']],
  ['coffee $5 lunch $12 today', ['coffee $5', 'lunch $12 today']],
  // One payment with several numbers.
  ['laptop 15tr giảm còn 12tr', ['laptop 15tr giảm còn 12tr']],
  ['đi chợ 250k (thịt 150k, cá 100k)', ['đi chợ 250k (thịt 150k, cá 100k)']],
  ['phở 50k đưa 100k', ['phở 50k đưa 100k']],
  ['cà phê 30k 2 ly 60k', ['cà phê 30k 2 ly 60k']],
  ['toy story 3 tickets 30', ['toy story 3 tickets 30']],
  ['phở 50k, trà đá', ['phở 50k, trà đá']],
  ['shoes two hundred and fifty', ['shoes two hundred and fifty']],
  ['mua iPhone 15, ốp 200k', ['mua iPhone 15, ốp 200k']],
])('splits "%s" into %j', (text, payments) => {
  const parts = analyze(text).reverse()
  expect(parts).toEqual(payments.map((payment) => [payment, 'ADD_EXPENSE']))
  // A group shares all payments as one bill.
  expect(analyze(text, true)).toEqual([[text, 'ADD_EXPENSE']])
})

test('separates a payment from the question after it', () => {
  expect(analyze('phở 45k, hôm nay tiêu bao nhiêu?').map(([, type]) => type)).toEqual([
    'REPORT_EXPENSE',
    'ADD_EXPENSE',
  ])
  expect(analyze('coffee and tea, how much this month?')).toHaveLength(1)
  expect(analyze('Coffee 7.80, did I log that?').map(([, type]) => type)).toEqual(['LIST'])
})

test('does not split corrections, deletions and limits with several amounts', () => {
  for (const [text, intent] of [
    ['xoá cà phê 30k, bánh mì 20k', 'DELETE'],
    ['change lunch to 15 and dinner to 20', 'UPDATE'],
    ['hạn mức ăn uống 5tr đi lại 1tr', 'SET_LIMIT'],
  ]) {
    expect(analyze(text ?? '')).toEqual([[text, intent]])
  }
})

test.each([
  ['saw a jacket for 180 but didnt buy it', 'MISC'],
  ['trời nóng 39 độ', 'MISC'],
  ['client still hasnt paid the 900', 'MISC'],
  ['actually the taxi was 18 not 8', 'UPDATE'],
  ['sửa trà sữa thành 45k', 'UPDATE'],
  ['bỏ cái áo 250k đi', 'DELETE'],
  ['sửa xe 150k', 'ADD_EXPENSE'],
  ['how much did i spend since 1 may', 'REPORT_TRANSACTIONS'],
  ['tháng này tiêu quá 5tr chưa', 'REPORT_TRANSACTIONS'],
  ['how i can delete', 'HELP'],
  ['tenant paid rent 850', 'ADD_INCOME'],
  ['reimbursed tom 20', 'ADD_EXPENSE'],
])('analyzes "%s" as %s', (text, type) => {
  expect(analyze(text)).toEqual([[text, type]])
})

test('finds the amount that was paid, also for several items', () => {
  const amountOf = (text: string) => TransactionAnalyzer.analyze(text)?.amount
  expect(amountOf('4 balls at 2.50 each')).toBe(10)
  expect(amountOf('trà sữa 35k x2')).toBe(70_000)
  expect(amountOf('toll was six dollars no wait seven dollars')).toBe(7)
  expect(amountOf('shoes 80 (was 120)')).toBe(80)
  const parts = analyze('doctor 50 euro and medicine 8,40').map(([part = '']) => part)
  expect(parts.map((part) => TransactionAnalyzer.analyze(part)?.currencies)).toEqual([
    ['EUR'],
    ['EUR'],
  ])
})

test.each([
  ['hôm qua đi chợ thịt 120k, rau 15k', ['', 'hôm qua']],
  ['thịt 120k, rau 15k hôm qua.', ['hôm qua', '']],
  ['yesterday:\nmeat 12\nrice 5', ['', 'yesterday', 'yesterday']],
  ['coffee 5 yesterday, lunch 12 today, taxi 8', ['', '', 'today']],
  ['lunch 12, yesterday dinner 40', ['', '']],
  ['lunch 12, dinner 40', ['', '']],
])('shares the day in "%s" with other parts: %j', (text, days) => {
  const parts = MessageAnalyzer.getAction(text, 'en').reverse()
  expect(parts.map(({ day = '' }) => day)).toEqual(days)
})

test('applies the rules of the other language if those of the user’s language find nothing', () => {
  const intentOf = (text: string, language: 'en' | 'vi') =>
    MessageAnalyzer.getAction(text, language)[0]?.actions
  expect(intentOf('Lương 5tr', 'en')).toEqual([{ type: 'ADD_INCOME', language: 'en' }])
  expect(intentOf('history', 'vi')).toEqual([{ type: 'LIST', language: 'en' }])
  expect(intentOf('what a day', 'vi')).toEqual([{ type: 'MISC', language: 'vi' }])
})

test('ignores the numbers and bullets of a list', () => {
  expect(analyze('1. milk 2\n2. eggs 3\n- bread 4').reverse()).toEqual([
    ['milk 2', 'ADD_EXPENSE'],
    ['eggs 3', 'ADD_EXPENSE'],
    ['bread 4', 'ADD_EXPENSE'],
  ])
})

test('ignores the total of a list', () => {
  for (const text of ['taxi 15k + phở 45k = 60k', 'taxi 15k, phở 45k = 60k']) {
    expect(analyze(text).map(([message]) => message)).toEqual(['phở 45k', 'taxi 15k'])
  }
  expect(analyze('rau 10k\nthịt 80k\nTổng 90k\n')).toHaveLength(3)
  expect(analyze('rau 10k\ntotal workout 80k')).toHaveLength(2)
})

test('finds all payments in a long sentence, or none', () => {
  const digression =
    'after that we walked around the old town for hours, and in the evening we went '.repeat(2)
  const day = `First I had breakfast at the hotel for 14, ${digression} to a seafood place that cost 86`
  expect(new Set(analyze(day).map(([, type]) => type)).size).toBe(1)
})

test.each([
  ['income', 'REPORT_INCOME'],
  ['chi tiêu', 'REPORT_EXPENSE'],
  ['sửa chi tiêu', 'UPDATE_EXPENSE'],
  // Sent by the card for group reports.
  ['reportType.receivable', 'REPORT_TRANSACTIONS'],
])('finds the intent of the command "%s"', (text, type) => {
  expect(analyze(text)).toEqual([[text, type]])
})

test('treats long texts as small talk, ignores "start" and removes extra spaces', () => {
  const createText = (length: number) => 'coffee 30k'.padEnd(length, '!')
  expect(analyze(createText(120))[0]?.[1]).toBe('ADD_EXPENSE')
  expect(analyze(createText(121))[0]?.[1]).toBe('MISC')
  expect(analyze('START')).toEqual([['START', '']])
  expect(analyze(' start')).toEqual([['start', 'MISC']])
  expect(analyze(' cà  phê\tsữa 30k ')).toEqual([['cà phê\tsữa 30k', 'ADD_EXPENSE']])
})

test('finds no amount in the name of a period', () => {
  for (const { label } of TIME_LIST) expect(analyze(label)).toEqual([[label, 'MISC']])
})

test('normalizes case and accents', () => {
  expect(normalizeText('  Đi CHỢ  ')).toBe('di cho')
  expect(normalizeText('Thuế'.normalize('NFD'))).toBe('thue')
  expect(normalizeText('Ñ')).toBe('ñ')
})

test('returns the largest amount, and the rest of the text as its description', () => {
  const { analyze } = TransactionAnalyzer
  expect(analyze('ăn trưa 30k 50k')).toEqual({ amount: 50_000, description: 'ăn trưa 30k' })
  expect(analyze('ăn 50k uống 50k')).toEqual({ amount: 50_000, description: 'ăn uống 50k' })
  expect(analyze('no, bus 2')).toMatchObject({ amount: 2, description: 'bus' })
  expect(analyze('à nhầm, cà phê 35k')).toMatchObject({ amount: 35_000, description: 'cà phê' })
  expect(analyze('gạo 5kg 5')).toMatchObject({ amount: 5, description: 'gạo 5kg' })
  expect(analyze('xin chào')).toBeUndefined()
  expect(() => analyze(5 as unknown as string)).toThrow('Match error: message should be a string')
})
