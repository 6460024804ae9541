/*
 * Builds many short English and Vietnamese messages from templates and checks how `analyzeText`
 * and `getDirection` classify them together. `readDirection` turns both results into one word,
 * which the tests compare with the expected one. The first test covers expenses, income and
 * messages that report no payment, each filled by `fillTemplate` and also tried without accents
 * and in capitals. The second test crosses everyday templates with everyday items, as written, and
 * accepts only expenses. Both collect the texts that were read wrongly, so a failure lists each of
 * them.
 */
import { analyzeText } from './analyzeText'
import { getDirection } from './getDirection'
import { normalizeText } from './normalizeText'

// The analysis of a sentence must not depend on the item, the person or the form of the amount.

const LISTS = {
  en: {
    thing: ['coffee', 'the rent', 'petrol', 'a haircut', 'dog food', 'Netflix'],
    someone: ['Dave', 'my brother', 'Linh', 'the neighbour'],
    amount: ['45', '12.50', '$752', '1,200', '350000', '350k'],
  },
  vi: {
    thing: ['cơm trưa', 'tiền điện', 'xăng', 'cắt tóc', 'bỉm', 'Netflix'],
    someone: ['An', 'anh Nam', 'chị hàng xóm', 'em trai'],
    amount: ['350k', '350.000', '350000', '350 nghìn', '350.000đ', '1tr2'],
  },
}

/** Fills a template with all values in turn. Also returns each text without accents and in capitals. */
function fillTemplate(template: string, lists: Record<string, string[]>): string[] {
  // Twelve turns are two passes through the lists of six values and three through the lists of
  // four. With three forms of each text, a template yields 36 texts.
  const turns = Array.from({ length: 12 }, (_, turn) =>
    template.replace(/\{(\w+)\}/g, (_slot, name: string) => {
      // A slot without a list becomes empty text, because the index is then NaN.
      const list = lists[name] ?? []
      // Shifts the amounts after each pass, so that every item is combined with several of them.
      const at = name === 'amount' ? turn + Math.floor(turn / list.length) : turn
      // In turn 0, "coffee" gets "45". In turn 6 it comes up again, but the amount index is 6 + 1
      // = 7, which wraps to 1, so it gets "12.50". Without the shift, both passes would produce
      // the same six pairs. The value is returned from a function, so the dollar sign in "$752"
      // has no special meaning for `replace`.
      return list[at % list.length] ?? ''
    }),
  )
  // Capitals also change the units, so "350k" must still be understood as "350K" and "1tr2" as
  // "1TR2".
  return turns.flatMap((text) => [text, normalizeText(text), text.toUpperCase()])
}

/**
 * Returns "nothing" whenever the message reports no payment, even if it contains a likely price.
 * Otherwise only the first price decides the direction, and a missing price counts as a score of
 * 0.
 */
function readDirection(text: string) {
  const { isPaid, prices } = analyzeText(text)
  return isPaid ? getDirection(prices[0]?.incomeScore ?? 0) : 'nothing'
}

// The rows are constant so that the language keeps its literal type and can be used as a key of
// `LISTS`. The rows that expect "nothing" still contain an amount: commands to cancel, questions,
// corrections, refusals and debts must not be recorded as payments.
test.each([
  ['en', 'EXPENSE', 'I spent {amount} on {thing}'],
  ['en', 'EXPENSE', 'my husband paid {amount} for {thing}'],
  ['en', 'INCOME', 'got {amount} from {someone}'],
  ['en', 'nothing', 'cancel the {amount} for {thing}'],
  ['en', 'nothing', "don't add {thing} {amount}"],
  ['en', 'nothing', 'did {someone} pay me {amount}?'],
  ['en', 'nothing', 'no wait, i mean {amount}'],
  ['en', 'nothing', "I won't pay {amount} for {thing}"],
  ['vi', 'EXPENSE', 'mua {thing} hết {amount}'],
  ['vi', 'EXPENSE', 'chồng trả {thing} {amount}'],
  ['vi', 'INCOME', '{someone} cho mình {amount}'],
  ['vi', 'nothing', 'huỷ {thing} {amount}'],
  ['vi', 'nothing', 'ghi trùng {thing} {amount}'],
  ['vi', 'nothing', '{thing} {amount} đúng không'],
  ['vi', 'nothing', 'xin lỗi, {amount}'],
  ['vi', 'nothing', '{someone} nợ mình {amount}'],
] as const)('in "%s", finds %s in "%s" with any values', (language, direction, template) => {
  const texts = fillTemplate(template, LISTS[language])
  // Comparing the wrong texts with an empty list shows all failures at once, where a check for
  // each text would stop at the first.
  expect(texts.filter((text) => readDirection(text) !== direction)).toEqual([])
})

// The most common ways to report a payment. Training the model on rare sentences could break them unnoticed.
const COMMON = {
  en: {
    templates: [
      '{thing} {amount}',
      '{amount} {thing}',
      '{thing} today {amount}',
      '{thing} yesterday {amount}',
      '{thing} {amount} today',
      'today {thing} {amount}',
      '{thing}: {amount}',
      '{thing} was {amount}',
      '{thing} cost {amount}',
      '{thing} costs {amount}',
      '{thing} again {amount}',
      '{amount} for {thing}',
      'spent {amount} on {thing}',
      'paid {amount} for {thing}',
      'paid for {thing} {amount}',
      'bought {thing} {amount}',
      'bought {thing} for {amount}',
      'got {thing} {amount}',
      'add {thing} {amount}',
      'please add {thing} {amount}',
      'can you add {thing} {amount}',
      'record {thing} {amount}',
      'note {thing} {amount}',
      'also {thing} {amount}',
      'forgot {thing} {amount}',
      'only {thing} today {amount}',
      'sorry, also {thing} {amount}',
    ],
    things: [
      ...['coffee', 'lunch', 'groceries', 'petrol', 'parking', 'shoes', 'a haircut', 'milk'],
      ...['soap', 'medicine', 'toys', 'the bus', 'flowers', 'books', 'netflix', 'dog food'],
    ],
    amounts: ['3.60', '12', '45', '$7.50', '120'],
  },
  vi: {
    templates: [
      '{thing} {amount}',
      '{amount} {thing}',
      '{thing} hôm nay {amount}',
      '{thing} hôm qua {amount}',
      '{thing} {amount} hôm nay',
      'hôm nay {thing} {amount}',
      '{thing}: {amount}',
      '{thing} hết {amount}',
      '{thing} giá {amount}',
      '{thing} {amount} nữa',
      '{thing} {amount} thôi',
      '{thing} {amount} nhé',
      'mua {thing} {amount}',
      'mua {thing} hết {amount}',
      'trả tiền {thing} {amount}',
      'chi {amount} cho {thing}',
      'tiêu {amount} {thing}',
      'ghi {thing} {amount}',
      'ghi giùm {thing} {amount}',
      'ghi giúp mình {thing} {amount}',
      'ghi lại {thing} {amount}',
      'thêm {thing} {amount}',
      'thêm khoản {thing} {amount}',
      'nhập {thing} {amount}',
      'quên ghi {thing} {amount}',
      'ý quên {thing} {amount}',
      'à còn {thing} {amount}',
    ],
    things: [
      ...['cà phê', 'phở', 'rau', 'xăng', 'vé xe buýt', 'giày', 'thuốc', 'trứng'],
      ...['gạo', 'sách', 'hoa', 'đồ chơi', 'bánh mì', 'trà sữa', 'netflix', 'bỉm'],
    ],
    amounts: ['35k', '45', '120.000', '50 nghìn', '1tr2'],
  },
}

test.each(['en', 'vi'] as const)(
  'in "%s", finds an expense in common sentences with any item',
  (language) => {
    const { templates, things, amounts } = COMMON[language]
    // Crosses 27 templates with 16 items, which gives 432 texts per language. The amount moves on
    // by one with each row and each column, so an item meets all five amounts over the templates:
    // "coffee" gets "3.60" in the first row and "12" in the second. Each template has each slot
    // once, which matters because `replace` with a string fills only the first match.
    const texts = templates.flatMap((template, row) =>
      things.map((thing, column) =>
        template
          .replace('{thing}', thing)
          .replace('{amount}', amounts[(row + column) % amounts.length] ?? ''),
      ),
    )
    // A text that is read as income fails here just like one that is read as no payment.
    expect(texts.filter((text) => readDirection(text) !== 'EXPENSE')).toEqual([])
  },
)
