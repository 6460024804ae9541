import { normalizeText } from './normalizeText'
import { readMessage } from './readMessage'
import { toDirection } from './toDirection'

// What a sentence says of a payment does not depend on what that was for, on whom it was with and on how its amount
// is written.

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

/** The sentence with everything from the lists in turn, also without marks and in capitals. */
function sayOtherwise(sentence: string, lists: Record<string, string[]>): string[] {
  const turns = Array.from({ length: 12 }, (_, turn) =>
    sentence.replace(/\{(\w+)\}/g, (_slot, name: string) => {
      const list = lists[name] ?? []
      // Each pair of a thing and an amount comes once.
      const at = name === 'amount' ? turn + Math.floor(turn / list.length) : turn
      return list[at % list.length] ?? ''
    }),
  )
  return turns.flatMap((text) => [text, normalizeText(text), text.toUpperCase()])
}

function readDirection(text: string) {
  const { isPaid, prices } = readMessage(text)
  return isPaid ? toDirection(prices[0]?.income ?? 0) : 'nothing'
}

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
] as const)('in "%s" it is %s for whatever fits "%s"', (language, direction, sentence) => {
  const others = sayOtherwise(sentence, LISTS[language])
  expect(others.filter((text) => readDirection(text) !== direction)).toEqual([])
})

// The ways in which most users report a payment. Training on rarer sentences can break them unnoticed.
const PLAIN = {
  en: {
    forms: [
      '{thing} {amount}',
      '{amount} {thing}',
      '{thing} today {amount}',
      '{thing} yesterday {amount}',
      '{thing} {amount} today',
      'today {thing} {amount}',
      '{thing}: {amount}',
      '{thing} was {amount}',
      '{thing} cost {amount}',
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
    ],
    things: [
      ...['coffee', 'lunch', 'groceries', 'petrol', 'parking', 'shoes', 'a haircut', 'milk'],
      ...['soap', 'medicine', 'toys', 'the bus', 'flowers', 'books', 'netflix', 'dog food'],
    ],
    amounts: ['3.60', '12', '45', '$7.50', '120'],
  },
  vi: {
    forms: [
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
      'ghi {thing} {amount}',
      'ghi giùm {thing} {amount}',
      'ghi giúp mình {thing} {amount}',
      'ghi lại {thing} {amount}',
      'thêm {thing} {amount}',
      'thêm khoản {thing} {amount}',
      'nhập {thing} {amount}',
      'quên ghi {thing} {amount}',
    ],
    things: [
      ...['cà phê', 'phở', 'rau', 'xăng', 'vé xe buýt', 'giày', 'thuốc', 'trứng'],
      ...['gạo', 'sách', 'hoa', 'đồ chơi', 'bánh mì', 'trà sữa', 'netflix', 'bỉm'],
    ],
    amounts: ['35k', '45', '120.000', '50 nghìn', '1tr2'],
  },
}

test.each(['en', 'vi'] as const)(
  'every plain form records an expense for every thing in "%s"',
  (language) => {
    const { forms, things, amounts } = PLAIN[language]
    const texts = forms.flatMap((form, row) =>
      things.map((thing, column) =>
        form
          .replace('{thing}', thing)
          .replace('{amount}', amounts[(row + column) % amounts.length] ?? ''),
      ),
    )
    expect(texts.filter((text) => readDirection(text) !== 'EXPENSE')).toEqual([])
  },
)
